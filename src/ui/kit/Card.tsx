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
import { PressableOpacity } from './Touchable';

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
  const box = (
    <View
      {...(!onPress && accessibility)}
      testID={testID}
      style={[
        styles.card,
        smallerBottomPadding && styles.smallerBottomPadding,
        !transparent && backgroundColorStyles[color],
        rounded && styles.rounded,
        shadow && styles.shadow,
        style,
      ]}
    >
      {isSelectable ? (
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
          <View style={styles.content}>{children}</View>
        </Inline>
      ) : (
        children
      )}
    </View>
  );
  if (!onPress) return box;
  return (
    <PressableOpacity {...accessibility} onPress={onPress} disabled={disabled}>
      {box}
    </PressableOpacity>
  );
}

const { space, borderRadius, elevation, colors } = theme.tokens;
const padding = space[theme.card.padding];
const styles = StyleSheet.create({
  card: { width: '100%', padding },
  smallerBottomPadding: { paddingBottom: 10 },
  rounded: { borderRadius: borderRadius[theme.card.borderRadius] },
  shadow: { ...elevation.shadow, shadowColor: colors.background.black },
  // The touch area reaches the card's edge without moving the tick box.
  selection: { justifyContent: 'center', padding, margin: -padding },
  content: { flex: 1 },
});
