import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type AccessibilityProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { theme, type BackgroundColorKey } from '@/ui/theme';
import { CheckboxIcon } from './Checkbox';
import { backgroundColorStyles } from './colorStyles';
import { Inline } from './Inline';
import { PressableOpacity } from './PressableOpacity';

type CardProps = Omit<AccessibilityProps, 'accessibilityRole'> & {
  children?: ReactNode;
  color?: BackgroundColorKey;
  transparent?: boolean;
  rounded?: boolean;
  shadow?: boolean;
  smallerBottomPadding?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Puts a tick box in front of the content. */
  isSelectable?: boolean;
  isSelected?: boolean;
  onToggleSelection?: () => void;
};

/** The white box that lists and details are made of. */
export function Card({
  children,
  color = 'white',
  transparent,
  rounded = true,
  shadow,
  smallerBottomPadding,
  style,
  testID,
  onPress,
  disabled,
  isSelectable,
  isSelected = false,
  onToggleSelection,
  ...accessibility
}: CardProps) {
  const look = [
    styles.card,
    smallerBottomPadding && styles.smallerBottomPadding,
    !transparent && backgroundColorStyles[color],
    rounded && styles.rounded,
    shadow && styles.shadow,
    style,
  ];
  const Area = onPress ? PressableOpacity : View;
  const area = { ...accessibility, ...(onPress && { onPress, disabled }) };

  if (!isSelectable)
    return (
      <Area {...area} testID={testID} style={look}>
        {children}
      </Area>
    );
  // The tick box lies beside the pressable area: within it a screen reader would not find it.
  return (
    <View testID={testID} style={look}>
      <Inline spaceBetween={3}>
        <PressableOpacity
          role="checkbox"
          aria-checked={isSelected}
          aria-label="Select"
          style={styles.selection}
          onPress={onToggleSelection}
        >
          <CheckboxIcon isSelected={isSelected} />
        </PressableOpacity>
        <Area {...area} style={styles.content}>
          {children}
        </Area>
      </Inline>
    </View>
  );
}

const { space, borderRadius, elevation, colors } = theme.tokens;
const padding = space[theme.card.padding];
const styles = StyleSheet.create({
  card: { width: '100%', padding },
  smallerBottomPadding: { paddingBottom: 10 },
  rounded: { borderRadius: borderRadius[theme.card.borderRadius] },
  shadow: { ...elevation.shadow, shadowColor: colors.background.black },
  // The touch areas reach the card's edge without moving what is in them.
  selection: { justifyContent: 'center', padding, margin: -padding },
  content: { flex: 1, padding, paddingLeft: 0, margin: -padding, marginLeft: 0 },
});
