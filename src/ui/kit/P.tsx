import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import {
  createTypographyStyle,
  mapThemeValues,
  theme,
  type FontSizeKey,
  type LineHeightKey,
} from '@/ui/theme';
import { BaseText, type TextAlign } from './BaseText';
import { textColorStyles, type TextColorKey } from './colorStyles';
import { SkeletonBar, type SkeletonProps } from './SkeletonBar';

type PProps = TextProps & {
  color?: TextColorKey;
  size?: FontSizeKey;
  lineHeight?: LineHeightKey;
  align?: TextAlign;
  flex?: keyof typeof flexStyles;
  decoration?: TextStyle['textDecorationLine'];
  weight?: '400' | '500' | '600' | '700' | 'normal' | 'bold';
  textTransform?: TextStyle['textTransform'];
  marginBottom?: number;
  width?: TextStyle['width'];
  maxWidth?: TextStyle['maxWidth'];
};

/** Body text. It grows with the phone's font size, up to half as large again. */
export function P({
  color = 'black',
  size,
  lineHeight,
  flex,
  decoration,
  weight,
  textTransform,
  width,
  maxWidth,
  ...text
}: PProps) {
  return (
    <BaseText
      allowFontScaling
      maxFontSizeMultiplier={1.5}
      colors={textColorStyles}
      color={color}
      base={[
        styles.p,
        flex && flexStyles[flex],
        size !== undefined && sizeStyles[size],
        lineHeight !== undefined && lineHeightStyles[lineHeight],
        decoration && { textDecorationLine: decoration },
        weight && { fontWeight: weight },
        { textTransform, width, maxWidth },
      ]}
      {...text}
    />
  );
}

/** Bold words within a `P`, which gives them font and size. */
export function Strong({ color, style, ...text }: TextProps & { color?: TextColorKey }) {
  return <Text {...text} style={[styles.strong, color && textColorStyles[color], style]} />;
}

P.Skeleton = function PSkeleton({ color = 'skeleton', ...bar }: SkeletonProps<TextColorKey>) {
  return (
    <SkeletonBar
      {...bar}
      fill={textColorStyles[color].color}
      height={lineHeight - 8}
      characterWidth={fontSize / 2}
    />
  );
};

const { tokens, text } = theme;
const fontSize = tokens.typography.fontSize[2];
const lineHeight = tokens.typography.lineHeight[2];

const styles = StyleSheet.create({
  p: createTypographyStyle(tokens, text.p),
  strong: { fontWeight: createTypographyStyle(tokens, text.strong).fontWeight },
});
const sizeStyles = StyleSheet.create(
  mapThemeValues(tokens.typography.fontSize, (size) => ({ fontSize: size })),
);
const lineHeightStyles = StyleSheet.create(
  mapThemeValues(tokens.typography.lineHeight, (height) => ({ lineHeight: height })),
);
const flexStyles = StyleSheet.create({ flexibile: { flex: 1 }, inflexible: { flex: 0 } });
