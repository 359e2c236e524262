import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import {
  createTypographyStyle,
  theme,
  type IconName,
  type MessageColorKey,
  type SpaceKey,
} from '@/ui/theme';
import { splitActions } from './actionOverflow';
import { BaseText } from './BaseText';
import type { TextColorKey } from './colorStyles';
import { FormModal } from './FormModal';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { ModalOption, ModalOptionList } from './ModalOption';
import { P } from './P';
import { Spinner } from './Spinner';
import { Touchable } from './Touchable';

export type ActionListItem = {
  /** No two are the same within a list. */
  label: string;
  onPress?: () => void;
  icon?: IconName;
  color?: MessageColorKey;
  /** Shows the label as body text in `labelColor`. */
  labelWeightLight?: boolean;
  labelColor?: TextColorKey;
  busy?: boolean;
  height?: number;
  width?: number;
  iconTransforms?: ViewStyle['transform'];
  spaceBetween?: SpaceKey;
  testID?: string;
};

type ActionListProps = {
  actions: ActionListItem[];
  /** A line above the row. */
  divider?: boolean;
  fontSize?: 'small';
  /** How many actions stay on the row; the rest wait behind "More". */
  customOverflowNumber?: number;
};

/** What can be done with a card, at its foot. */
export function ActionList({ actions, divider, fontSize, customOverflowNumber }: ActionListProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { shown, overflowing } = splitActions(actions, customOverflowNumber);
  return (
    <View>
      {divider && <View style={styles.divider} />}
      <Inline spreadItems style={styles.row}>
        {shown.map((action) => (
          <Item key={action.label} {...action} isSmall={fontSize === 'small'} />
        ))}
        {overflowing.length > 0 && (
          <Item
            label="More"
            icon="dots"
            labelWeightLight={shown[0]?.labelWeightLight}
            busy={overflowing.some(({ busy }) => busy)}
            onPress={() => setIsOpen(true)}
          />
        )}
      </Inline>
      {overflowing.length > 0 && (
        <FormModal header="More" isVisible={isOpen} onDismiss={() => setIsOpen(false)}>
          <ModalOptionList>
            {overflowing.map(({ label, icon, onPress }) => (
              <ModalOption key={label} title={label} icon={icon} onPress={onPress} />
            ))}
          </ModalOptionList>
        </FormModal>
      )}
    </View>
  );
}

function Item({
  label,
  onPress,
  icon,
  color = 'dark',
  labelWeightLight,
  labelColor = 'dark',
  busy,
  height,
  width,
  iconTransforms,
  spaceBetween = 2,
  testID,
  isSmall,
}: ActionListItem & { isSmall?: boolean }) {
  return (
    <Touchable
      testID={testID}
      onPress={onPress}
      aria-label={busy ? label : undefined}
      style={styles.item}
    >
      {/* The label keeps its place, so that its neighbours don't move. */}
      <Inline align="center" spaceBetween={spaceBetween} style={busy && styles.hidden}>
        {icon && (
          <View style={{ transform: iconTransforms }}>
            <Icon name={icon} color={color} height={height} width={width} />
          </View>
        )}
        {label !== '' &&
          (labelWeightLight ? (
            <P color={labelColor} style={styles.label}>
              {label}
            </P>
          ) : (
            <BaseText
              color={color}
              base={isSmall ? styles.textSmall : styles.text}
              style={styles.label}
            >
              {label}
            </BaseText>
          ))}
      </Inline>
      {busy && (
        <View style={styles.busy}>
          <Spinner color={color} />
        </View>
      )}
    </Touchable>
  );
}

const { tokens, actionList } = theme;
const { space, colors } = tokens;
const styles = StyleSheet.create({
  divider: {
    marginTop: space[1],
    paddingBottom: space[4],
    borderTopWidth: 1,
    borderColor: colors.border.grey,
  },
  // Long labels go on to a second line on a narrow phone.
  row: { flexWrap: 'wrap', columnGap: space[3], rowGap: space[5] },
  item: { maxWidth: '100%' },
  label: { flexShrink: 1 },
  hidden: { opacity: 0 },
  busy: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: createTypographyStyle(tokens, actionList.cover.text),
  textSmall: createTypographyStyle(tokens, actionList.cover.textSmall),
});
