import type { ReactNode, RefObject } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

type FieldAreaProps = {
  field: RefObject<{ focus(): void } | null>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Round every text field: a press anywhere on it sets the caret, as a line of text is too low to hit. */
export function FieldArea({ field, ...area }: FieldAreaProps) {
  const focus = () => field.current?.focus();
  return (
    <Pressable
      {...area}
      accessible={false}
      tabIndex={-1}
      onPress={focus}
      // A sheet that opens, or that is walked through backwards, gives the focus to the area.
      onFocus={focus}
    />
  );
}
