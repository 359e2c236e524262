import type { KeyboardEvent } from 'react';
import { Pressable, View, type ViewInstance } from 'react-native';

export const PressableOpacity: typeof import('./PressableOpacity').PressableOpacity = ({
  role = 'button',
  style,
  hitSlop,
  children,
  ...pressable
}) => (
  <Pressable
    {...pressable}
    {...(role !== 'button' && pressedBySpace)}
    ref={role === 'button' ? markAsButton : undefined}
    role={role === 'button' ? undefined : role}
    style={({ pressed }) => [{ opacity: pressed ? 0.5 : 1 }, style]}
  >
    {hitSlop && !pressable.disabled && <View style={{ position: 'absolute', inset: -hitSlop }} />}
    {children}
  </Pressable>
);

// With the role as a prop this becomes a <button>, which must not hold the buttons of a card.
function markAsButton(view: ViewInstance | null) {
  (view as HTMLElement | null)?.setAttribute('role', 'button');
}

// Buttons are by themselves; radios, tick boxes and switches are not.
const pressedBySpace = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ') return;
    event.preventDefault();
    event.currentTarget.click();
  },
} as object;
