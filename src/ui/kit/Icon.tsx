/*
 * Looks a name up in the theme's icons and draws it in up to three layers: outer, main and inner.
 * An icon is either a bare path or an object with more details; the first is turned into the
 * second, so that one piece of code draws both.
 */
import { theme, type IconName, type MessageColorKey, type ThemeTokens } from '@/ui/theme';
import type { IconDrawing } from '@/ui/theme/icons';
import { Drawing, Path } from './Drawing';

const { colors } = theme.tokens;

export const ICON_DEFAULT_SIZE = 24;

export type IconColorKey = keyof ThemeTokens['colors']['icon'];

type IconProps = {
  name: IconName;
  /** What a screen reader says of it. Without one it only decorates. */
  label?: string;
  color?: MessageColorKey;
  /** Keeps the drawing's own colour. */
  removeColor?: boolean;
  /** The two colours of a two-tone drawing. */
  outerColor?: IconColorKey;
  innerColor?: IconColorKey;
  height?: number;
  width?: number;
  marginLeft?: number;
  viewBox?: string;
};

export function Icon({
  name,
  label,
  color = 'black',
  removeColor,
  outerColor = 'grey',
  innerColor = 'darkGrey',
  height = ICON_DEFAULT_SIZE,
  width = ICON_DEFAULT_SIZE,
  marginLeft = 0,
  viewBox,
}: IconProps) {
  const icon: string | IconDrawing | undefined = theme.icons[name];
  if (!icon) return null;

  const drawing = typeof icon === 'string' ? { path: icon, viewBox: '0 0 24 24' } : icon;
  const { path, outer, inner, size, color: ownColor = colors.message.black } = drawing;
  // The drawing's own colour, or black if it has none, serves with `removeColor` or when `color`
  // finds nothing.
  const fill = (!removeColor && colors.message[color]) || ownColor;
  // A drawing's own `size` is spread after `width` and `height` and so wins over them, whereas a
  // `viewBox` from the caller wins over the drawing's.
  return (
    <Drawing
      testID={`${name}-icon`}
      accessibilityLabel={label}
      width={width}
      height={height}
      {...size}
      viewBox={viewBox ?? drawing.viewBox}
      style={{ marginLeft }}
    >
      {outer && <Path d={outer} fill={colors.icon[outerColor]} />}
      {path && <Path d={path} fill={fill} fillRule="evenodd" />}
      {inner && <Path d={inner} fill={colors.icon[innerColor]} />}
    </Drawing>
  );
}
