import { StyleSheet, View } from 'react-native';
import { theme, type MessageColorKey, type SpaceKey } from '@/ui/theme';
import { CheckboxCheckedWithBackgroundIcon, CheckboxOutlineIcon } from './glyphs';
import { Icon } from './Icon';
import { Inline } from './Inline';
import { P } from './P';
import { PressableOpacity } from './PressableOpacity';

const { space, colors } = theme.tokens;

type CheckboxProps = {
  label: string;
  isSelected?: boolean;
  onPress?: () => void;
  paddingVertical?: SpaceKey;
  paddingHorizontal?: SpaceKey;
  checkedColor?: MessageColorKey;
  uncheckedColor?: MessageColorKey;
};

/** A labelled row to tick. The caller keeps whether it is ticked. */
export function Checkbox({
  label,
  isSelected = false,
  onPress,
  paddingVertical = 4,
  paddingHorizontal,
  checkedColor = 'action',
  uncheckedColor,
}: CheckboxProps) {
  return (
    <PressableOpacity
      role="checkbox"
      hitSlop={space[1]}
      aria-label={label}
      aria-checked={isSelected}
      onPress={onPress}
    >
      <Inline
        spreadItems
        align="center"
        style={[
          styles.row,
          {
            paddingVertical: space[paddingVertical],
            paddingHorizontal: paddingHorizontal && space[paddingHorizontal],
          },
        ]}
      >
        <View style={styles.label}>
          <P color={isSelected ? checkedColor : uncheckedColor}>{label}</P>
        </View>
        <View style={styles.box}>
          <Icon
            name={isSelected ? 'checkboxSelected' : 'checkbox'}
            color={isSelected ? checkedColor : (uncheckedColor ?? 'dark')}
          />
        </View>
      </Inline>
    </PressableOpacity>
  );
}

/** The bare tick box in front of what can be selected. */
export function CheckboxIcon({ isSelected }: { isSelected?: boolean }) {
  const { white, action: blue } = colors.message;
  return isSelected ? (
    <CheckboxCheckedWithBackgroundIcon color={white} background={blue} />
  ) : (
    <CheckboxOutlineIcon color={blue} />
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: theme.checkbox.backgroundColor },
  label: { width: '100%', maxWidth: '85%' },
  box: { width: '15%', alignItems: 'flex-end' },
});
