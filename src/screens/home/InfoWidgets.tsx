/*
 * Cards that show a count with its icon and caption, either alone or beside a breakdown into
 * parts. Both hand the number to Count, which leaves it to Figure to choose between the number, a
 * dash for what couldn't be loaded and a spinner for what is awaited. Neither card keeps state.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme, type IconName, type TagMessageColorKey } from '@/ui/theme';
import { Figure } from './Figure';

type Props = {
  icon: IconName;
  iconColor?: TagMessageColorKey;
  text: string;
  /** Nothing until it is known. */
  number?: number;
  /**
   * Matters only while the number is undefined: a known number is shown even if this is true.
   */
  isMissing?: boolean;
  /**
   * The small card sets a joined label only if this is given; the large one has its label either
   * way.
   */
  onPress?(): void;
};

/** One number and what it counts; two stand side by side. */
export const SmallInfoWidget = ({ onPress, ...count }: Props) => (
  <Card
    testID={`small-info-widget-${count.text}`}
    aria-label={onPress && toLabel(count)}
    onPress={onPress}
    style={styles.half}
  >
    <Count {...count} />
  </Card>
);

/**
 * An undefined value shows as a spinner, or as a dash once the whole widget is missing; 0 shows as
 * 0. The text doubles as the React key, so it must be unique within one widget.
 */
type Part = { text: string; value?: number };
type LargeProps = Props & { extraInfo: Part[] };

/** A number beside what it is made of. */
export const LargeInfoWidget = ({ extraInfo, onPress, ...count }: LargeProps) => (
  <Card aria-label={[toLabel(count), ...extraInfo.map(toRowLabel)].join(', ')} onPress={onPress}>
    <Inline spaceBetween={4}>
      <View style={styles.half}>
        <Count {...count} />
      </View>
      <View style={styles.separator} />
      <View style={[styles.half, styles.rows]}>
        {extraInfo.map(({ text, value }) => (
          <Inline key={text} spreadItems align="center" testID={`info-row-${text}`}>
            <P size={1} color="dark">
              {text}
            </P>
            {value === undefined && !count.isMissing ? (
              <Spinner />
            ) : (
              <P size={1} color="dark">
                {value ?? '–'}
              </P>
            )}
          </Inline>
        ))}
      </View>
    </Inline>
  </Card>
);

/**
 * With 3 and "Jobs" it reads "3 Jobs", and "Jobs" alone while the number is unknown. The check is
 * against undefined, so zero is still read out.
 */
const toLabel = ({ number, text }: Props) => (number === undefined ? text : `${number} ${text}`);
/**
 * Unlike the row on screen, this has one sign for both loading and missing: "Quotes 2" or "Quotes
 * –".
 */
const toRowLabel = ({ text, value }: Part) => `${text} ${value ?? '–'}`;

function Count({ icon, iconColor = 'green', number, text, isMissing }: Omit<Props, 'onPress'>) {
  return (
    <>
      <Inline align="center" spaceBetween={3}>
        <View style={[styles.icon, { backgroundColor: colors.tagMessage[iconColor] }]}>
          <Icon name={icon} color="white" />
        </View>
        <Figure isMissing={isMissing}>{number}</Figure>
      </Inline>
      {/* "Certificates" fits into half of the narrowest phone, just. */}
      <P size={1} lineHeight={1} maxFontSizeMultiplier={1.45} style={styles.text}>
        {text}
      </P>
    </>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  half: { flex: 1, width: 'auto' },
  icon: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.circular,
  },
  text: { marginTop: space[2] },
  separator: { width: 1, backgroundColor: colors.border.grey },
  rows: { justifyContent: 'space-evenly' },
});
