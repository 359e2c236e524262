import { Circle, Drawing, Rect, type DrawingProps } from '@/ui/kit/Drawing';
import { theme } from '@/ui/theme';

const { message, tagMessage } = theme.tokens.colors;
const columns = [0, 1, 2, 3];

/** A calendar's page with nothing on it. */
export const NoJobsBookedIcon = (drawing: Omit<DrawingProps, 'children'>) => (
  <Drawing width={232} height={232} viewBox="0 0 232 232" {...drawing}>
    <Circle cx={116} cy={116} r={116} fill={message.light} />
    <Rect x={56} y={62} width={120} height={116} rx={8} fill={message.white} />
    <Rect x={56} y={62} width={120} height={28} rx={8} fill={tagMessage.cyan} />
    <Rect x={56} y={80} width={120} height={10} fill={tagMessage.cyan} />
    <Rect x={80} y={50} width={8} height={24} rx={4} fill={message.blue} />
    <Rect x={144} y={50} width={8} height={24} rx={4} fill={message.blue} />
    {columns.flatMap((column) =>
      [0, 1, 2].map((row) => (
        <Rect
          key={`${column}-${row}`}
          x={70 + column * 25}
          y={102 + row * 24}
          width={17}
          height={16}
          rx={3}
          fill={message.lightest}
        />
      )),
    )}
  </Drawing>
);
