import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import {
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';

export { KeyboardProvider };

/** Room left between the field that is typed in and the keyboard. */
const ROOM_BELOW_FIELD = 40;

export type KeyboardScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollViewInstance>;
  /** Height of what stands between the scroll view and the keyboard. */
  footerHeight?: number;
};

/** A scroll view for forms: it keeps the field that is typed in above the keyboard. */
export function KeyboardScrollView({ footerHeight = 0, ref, ...props }: KeyboardScrollViewProps) {
  return (
    <KeyboardAwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      keyboardShouldPersistTaps="handled"
      bottomOffset={ROOM_BELOW_FIELD + footerHeight}
      {...props}
    />
  );
}

type AboveKeyboardProps = {
  /** The phone's own bar, which the keyboard covers. */
  barHeight: number;
  children: ReactNode;
};

/** Rides on the keyboard, so that a form's main button stays in reach. */
export function AboveKeyboard({ barHeight, children }: AboveKeyboardProps) {
  return <KeyboardStickyView offset={{ opened: barHeight }}>{children}</KeyboardStickyView>;
}
