import { theme } from '@/ui/theme';
import { Drawing, Path, type DrawingProps } from './Drawing';

const { message, border } = theme.tokens.colors;

type GlyphProps = Omit<DrawingProps, 'children'> & { color?: string };

const frame = { width: 24, height: 24, viewBox: '0 0 24 24' };
const SQUARE = 'M5 3H19a2 2 0 0 1 2 2V19a2 2 0 0 1 -2 2H5a2 2 0 0 1 -2 -2V5a2 2 0 0 1 2 -2Z';
const SQUARE_INSIDE = 'M5 5V19H19V5Z';

export function TickIcon({ color = message.dark, ...drawing }: GlyphProps) {
  return (
    <Drawing {...frame} testID="tick-icon" {...drawing}>
      <Path d="M9 19.4L2.6 13L4 11.6L9 16.6L20 5.6L21.4 7Z" fill={color} />
    </Drawing>
  );
}

type WarningProps = GlyphProps & { colorStyle?: 'outline' | 'fill' };

export function WarningIcon({
  color = border.error,
  colorStyle = 'outline',
  ...drawing
}: WarningProps) {
  const outline =
    'M12 2a10 10 0 1 0 0 20a10 10 0 1 0 0 -20Z M12 4a8 8 0 1 1 0 16a8 8 0 1 1 0 -16Z M11 7H13V13H11Z M11 15H13V17H11Z';
  const disc = 'M10 0a10 10 0 1 0 0 20a10 10 0 1 0 0 -20Z M9 5H11V11H9Z M9 13H11V15H9Z';
  return (
    <Drawing {...frame} testID="warning-icon" {...drawing}>
      <Path d={colorStyle === 'outline' ? outline : disc} fillRule="evenodd" fill={color} />
    </Drawing>
  );
}

export function CheckboxCheckedWithBackgroundIcon({
  color = message.blue,
  background = 'white',
  ...drawing
}: GlyphProps & { background?: string }) {
  return (
    <Drawing {...frame} {...drawing}>
      <Path d={SQUARE} fill={background} />
      <Path d="M10 17L5 12L6.4 10.6L10 14.2L17.6 6.6L19 8Z" fill={color} />
    </Drawing>
  );
}

export function CheckboxOutlineIcon({ color = message.dark, ...drawing }: GlyphProps) {
  return (
    <Drawing {...frame} {...drawing}>
      <Path d={`${SQUARE} ${SQUARE_INSIDE}`} fillRule="evenodd" fill={color} />
    </Drawing>
  );
}

/** A map folded in three panels. */
export function FoldedMapIcon({ color = border.selected, ...drawing }: GlyphProps) {
  return (
    <Drawing width={20} height={18} viewBox="0 0 20 18" {...drawing}>
      <Path
        d="M0 3.4L6.6 0.5L13.4 3L20 0.5V14.6L13.4 17.5L6.6 15L0 17.5ZM2 4.8V14.5L5.6 13V3.2ZM7.6 3.1V13.2L12.4 14.9V4.8ZM14.4 4.8V14.9L18 13.3V3.4Z"
        fillRule="evenodd"
        fill={color}
      />
    </Drawing>
  );
}
