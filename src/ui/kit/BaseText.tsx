import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { messageColorStyles, type TextColorKey } from './colorStyles';

export type TextAlign = keyof typeof alignStyles;

type BaseTextProps = TextProps & {
  /** The look that color, align, marginBottom and style lie over. */
  base: StyleProp<TextStyle>;
  colors?: Partial<Record<TextColorKey, TextStyle>>;
  color?: TextColorKey;
  align?: TextAlign;
  marginBottom?: number;
};

/** Under every text of the kit. What grows with the phone's font size says so. */
export function BaseText({
  base,
  colors = messageColorStyles,
  color,
  align,
  marginBottom,
  style,
  ...text
}: BaseTextProps) {
  return (
    <Text
      allowFontScaling={false}
      {...text}
      style={[
        base,
        color && colors[color],
        align && alignStyles[align],
        marginBottom !== undefined && { marginBottom },
        style,
      ]}
    />
  );
}

const alignStyles = StyleSheet.create({
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  center: { textAlign: 'center' },
});
