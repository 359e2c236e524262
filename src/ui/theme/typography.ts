/*
 * Turns a spec of token keys into a React Native text style. Each key is looked up in the tokens
 * passed in, and the key types come from those same tables, so a spec can't name a size or weight
 * that isn't there. Letter spacing is worked out last, from the size that was found.
 */
import type { TextStyle } from 'react-native';
import type { MessageColorKey, ThemeTokens } from './tokens';

type Typography = ThemeTokens['typography'];
export type FontWeightKey = keyof Typography['fontWeight'];
export type FontSizeKey = keyof Typography['fontSize'];
export type LineHeightKey = keyof Typography['lineHeight'];

/** A type style by token keys; what it leaves out stays unset. */
export type TypographySpec = {
  fontFamily?: keyof Typography['fontFamily'];
  fontWeight?: FontWeightKey;
  fontSize?: FontSizeKey;
  lineHeight?: LineHeightKey;
  textTransform?: TextStyle['textTransform'];
  color?: MessageColorKey;
  /** From the font size in pixels. */
  letterSpacing?: (size: number) => number;
};

export function createTypographyStyle(tokens: ThemeTokens, spec: TypographySpec): TextStyle {
  const { fontFamily, fontWeight, fontSize, lineHeight } = tokens.typography;
  const face = spec.fontFamily && fontFamily[spec.fontFamily];
  // Compared with `undefined` because 0 is a real key, for size 12, and a plain truth test would
  // drop it.
  const size = spec.fontSize === undefined ? undefined : fontSize[spec.fontSize];

  // A body face with no weight falls back to `normal`, yet `fontWeight` itself stays unset. With
  // no size, the letter spacing function isn't called.
  return {
    fontFamily: typeof face === 'object' ? face[spec.fontWeight ?? 'normal'] : face,
    fontSize: size,
    fontWeight: spec.fontWeight && fontWeight[spec.fontWeight],
    lineHeight: spec.lineHeight === undefined ? undefined : lineHeight[spec.lineHeight],
    textTransform: spec.textTransform,
    color: spec.color && tokens.colors.message[spec.color],
    letterSpacing: size && spec.letterSpacing?.(size),
  };
}
