import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type PressableOpacityProps = Omit<
  PressableProps,
  'style' | 'children' | 'hitSlop' | 'accessibilityRole'
> & {
  style?: StyleProp<ViewStyle>;
  /** How far the touch area reaches beyond the content. */
  hitSlop?: number;
  children?: ReactNode;
};

/** A button that dims while pressed. */
export function PressableOpacity({ style, ...pressable }: PressableOpacityProps) {
  return (
    <Pressable
      role="button"
      {...pressable}
      style={({ pressed }) => [{ opacity: pressed ? 0.5 : 1 }, style]}
    />
  );
}
