import { useEffect, type RefObject } from 'react';
import { Platform } from 'react-native';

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
