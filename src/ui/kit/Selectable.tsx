import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { CheckboxIcon } from './Checkbox';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';

type SelectableProps = {
  /** The card. While it can be selected, a press anywhere on it does that and nothing else. */
  children: ReactNode;
  /** Whether the tick box shows. */
  visible?: boolean;
  /** It is there from the start, in place of sliding in. */
  initialVisible?: boolean;
  selected?: boolean;
  /** Can't be selected. */
  disabled?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
};

/** Puts a tick box beside a card while its list is being selected from. */
export function Selectable({
  children,
  visible = false,
  initialVisible = false,
  selected = false,
  disabled = false,
  onPress,
  accessibilityLabel = 'Select',
}: SelectableProps) {
  const width = useSlideIn(visible, initialVisible);
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.box, { width }]}>
        {visible &&
          (disabled ? (
            <Icon name="checkboxDisabled" color="dark" />
          ) : (
            <CheckboxIcon isSelected={selected} />
          ))}
      </Animated.View>
      <View style={styles.card}>{children}</View>
      {visible && (
        // Lies over the card, whose own buttons rest meanwhile.
        <PressableOpacity
          role="checkbox"
          aria-label={accessibilityLabel}
          aria-checked={selected}
          disabled={disabled || !onPress}
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

/** The tick box comes in smoothly and goes at once. */
function useSlideIn(visible: boolean, initialVisible: boolean) {
  const [shown] = useState(() => new Animated.Value(initialVisible ? 1 : 0));
  useEffect(() => {
    if (!visible) return shown.setValue(0);
    const slide = Animated.timing(shown, { toValue: 1, duration: 200, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [visible, shown]);
  return shown.interpolate({ inputRange: [0, 1], outputRange: [0, BOX_WIDTH] });
}

const BOX_WIDTH = theme.tokens.space[10];
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { alignItems: 'center', overflow: 'hidden' },
  card: { flex: 1 },
});
