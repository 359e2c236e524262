import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { messageColorStyles, type TextColorKey } from './colorStyles';
import { P, Strong } from './P';

export type LabelProps = {
  label?: ReactNode;
  /** With a title above it, the label shows as a value. */
  title?: string;
  color?: TextColorKey;
  bold?: boolean;
  style?: StyleProp<TextStyle>;
};

/** The value of an action card. */
export function Label({ label, title, color, bold = true, style }: LabelProps) {
  if (typeof label !== 'string') return label;
  if (!title) return <P color={color ?? 'action'}>{label}</P>;

  return bold ? (
    <P testID="action-card-value">
      <Strong color={color}>{label}</Strong>
    </P>
  ) : (
    <P
      testID="action-card-value"
      style={[style, isMessageColor(color) && messageColorStyles[color]]}
    >
      {label}
    </P>
  );
}

function isMessageColor(color?: string): color is keyof typeof messageColorStyles {
  return color !== undefined && color in messageColorStyles;
}
