import { useEffect, type ReactNode, type RefObject } from 'react';
import { Platform, Pressable, type StyleProp, type ViewStyle } from 'react-native';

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

/** Focuses a text field when it shows. */
export function useAutoFocus(
  isOn: boolean | undefined,
  field: RefObject<{ focus(): void } | null>,
) {
  useEffect(() => {
    if (!isOn) return;
    if (Platform.OS === 'ios') return field.current?.focus();

    // Android opens its keyboard only once the screen has settled.
    const timer = setTimeout(() => field.current?.focus(), 400);
    return () => clearTimeout(timer);
  }, [isOn, field]);
}
