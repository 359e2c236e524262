import { PressableOpacity, type PressableOpacityProps } from './PressableOpacity';

export type TouchableProps = Omit<PressableOpacityProps, 'hitSlop'> & { noSlop?: boolean };

/** For small things to press: its touch area reaches 12 points beyond them. */
export const Touchable = ({ noSlop, ...pressable }: TouchableProps) => (
  <PressableOpacity hitSlop={noSlop ? undefined : 12} {...pressable} />
);
