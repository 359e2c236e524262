import { createTheme } from './createTheme';
import { tokens } from './tokens';

const tighter = (size: number) => -0.02 * size;

export const theme = createTheme(tokens, {
  heading: { heading1: { letterSpacing: tighter }, heading2: { letterSpacing: tighter } },
});

export { createTheme, mapThemeValues } from './createTheme';
export { createTypographyStyle } from './typography';
export type { IconName } from './icons';
export type { ImageName } from './images';
export type * from './tokens';
export type { FontSizeKey, LineHeightKey, TypographySpec } from './typography';
