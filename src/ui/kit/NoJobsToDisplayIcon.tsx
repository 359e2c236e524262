import { theme } from '@/ui/theme';
import { Circle, Drawing, G, Rect, type DrawingProps } from './Drawing';

const { message, tagMessage } = theme.tokens.colors;

/** Fading job cards: the picture of a list without jobs. */
export function NoJobsToDisplayIcon(drawing: Omit<DrawingProps, 'children'>) {
  return (
    <Drawing width={232} height={232} viewBox="0 0 232 232" {...drawing}>
      <Circle cx={116} cy={116} r={116} fill={message.light} />
      <JobCard x={76} y={26} tilt={-4} opacity={0.8} />
      <JobCard x={68} y={90} tilt={3} opacity={0.7} />
      <JobCard x={78} y={154} tilt={-3} opacity={0.4} />
    </Drawing>
  );
}

type JobCardProps = { x: number; y: number; tilt: number; opacity: number };

function JobCard({ x, y, tilt, opacity }: JobCardProps) {
  return (
    <G transform={`translate(${x} ${y}) rotate(${tilt} 43 27)`} opacity={opacity}>
      <Rect width={86} height={54} rx={2.3} fill={message.white} />
      <Rect x={7} y={7} width={18} height={7} rx={1} fill={tagMessage.cyan} />
      <Rect x={28} y={7} width={24} height={7} rx={1} fill={message.lightest} />
      <Rect x={55} y={7} width={16} height={7} rx={1} fill={message.lightest} />
    </G>
  );
}
