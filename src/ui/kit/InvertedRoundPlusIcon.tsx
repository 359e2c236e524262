import { theme } from '@/ui/theme';
import { Circle, Drawing, Path, type DrawingProps } from './Drawing';

/** A white plus on a disc. */
export function InvertedRoundPlusIcon({
  color = theme.tokens.colors.background.action,
  ...drawing
}: Omit<DrawingProps, 'children'> & { color?: string }) {
  return (
    <Drawing width={52} height={52} viewBox="0 0 48 48" {...drawing}>
      <Circle cx={24} cy={22} r={22} fill={color} />
      <Path d="M23 15H25V21H31V23H25V29H23V23H17V21H23Z" fill="white" />
    </Drawing>
  );
}
