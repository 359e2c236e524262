/*
 * Draws a card with a header row and, below it, whatever input it is given. The header has the
 * title and subtitle on the left and a value on the right, and is a button only when it has a
 * handler and the field isn't disabled. The card holds no state: the parent changes `collapsed` in
 * answer to `onPressHeader`. Other view props go to the outer card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { theme, type IconName, type MessageColorKey } from '@/ui/theme';
import { BaseText } from './BaseText';
import { Heading3 } from './Heading';
import { Icon } from './Icon';
import { Micro } from './Micro';
import { P } from './P';
import { PressableOpacity } from './PressableOpacity';

type FieldProps = ViewProps & {
  title?: string;
  required?: boolean;
  subtitle?: string;
  /** At the right of the header: a text shows as a caption. */
  value?: ReactNode;
  /**
   * Applies to a text value only; another node is drawn as given, and without `icon`.
   */
  valueColor?: MessageColorKey;
  /** After a text value. */
  icon?: IconName;
  /** Leaves room at the right of the value. */
  marginRight?: boolean;
  onPressHeader?: () => void;
  /**
   * Only takes the press away from the header: the children are not told, so an input among them
   * has to be disabled by itself.
   */
  disabled?: boolean;
  /** Leaves out the body. */
  collapsed?: boolean;
  showHeader?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  /** The body: what the engineer answers with. */
  children?: ReactNode;
};

/** The white card round every input of a job's forms. */
export function Field({
  title,
  required,
  subtitle,
  value,
  valueColor = 'dark',
  icon,
  marginRight,
  onPressHeader,
  disabled,
  collapsed = false,
  showHeader = true,
  headerStyle,
  children,
  style,
  ...card
}: FieldProps) {
  // Undefined without a handler, otherwise a boolean, so it is tested for truthiness below.
  const isPressable = onPressHeader && !disabled;
  // Built once, because the pressable header and the plain one wrap the same content.
  const header = (
    <>
      <View style={styles.heading}>
        {title && (
          <Heading3>
            {title}
            {required && <BaseText base={styles.required}>*</BaseText>}
          </Heading3>
        )}
        {subtitle && <P color="dark">{subtitle}</P>}
      </View>
      <View style={[styles.value, marginRight && styles.roomAtRight]}>
        {typeof value === 'string' ? (
          <>
            <Micro color={valueColor} style={styles.valueText}>
              {value}
            </Micro>
            {icon && <Icon name={icon} color="dark" />}
          </>
        ) : (
          value
        )}
      </View>
    </>
  );

  // A collapsed body is unmounted, not hidden: state that the children keep themselves is lost, so
  // answers have to live further up.
  return (
    <View {...card} style={[styles.card, style]}>
      {showHeader && isPressable && (
        <PressableOpacity
          onPress={onPressHeader}
          aria-expanded={!collapsed}
          style={[styles.header, headerStyle]}
        >
          {header}
        </PressableOpacity>
      )}
      {showHeader && !isPressable && <View style={[styles.header, headerStyle]}>{header}</View>}
      {!collapsed && children}
    </View>
  );
}

const { space, colors, borderRadius, elevation } = theme.tokens;
/**
 * The heading may take 80% of the row and the value 50%, which is more than there is. Only the
 * heading can shrink, so it gives way to a wide value.
 */
const styles = StyleSheet.create({
  card: {
    ...elevation.shadow,
    shadowColor: colors.background.black,
    paddingHorizontal: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space[2],
    paddingVertical: space[4],
  },
  heading: { flexShrink: 1, maxWidth: '80%' },
  required: { color: colors.message.error },
  value: { flexDirection: 'row', alignItems: 'center', maxWidth: '50%', columnGap: space[3] },
  valueText: { flexShrink: 1, textAlign: 'right' },
  roomAtRight: { marginRight: space[9] },
});
