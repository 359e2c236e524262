import { ActivityIndicator } from 'react-native';
import { theme, type MessageColorKey } from '@/ui/theme';
import { toColor, type AnyColor } from './colorStyles';

type SpinnerProps = {
  animating?: boolean;
  color?: AnyColor<MessageColorKey>;
  size?: 'small' | 'large';
};

/** Turns within a line or a button while something is on its way. */
export function Spinner({ animating = true, color = 'mid', size = 'small' }: SpinnerProps) {
  return (
    <ActivityIndicator
      hidesWhenStopped
      animating={animating}
      color={toColor(theme.tokens.colors.message, color)}
      size={size}
    />
  );
}
