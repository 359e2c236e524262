import { Circle, Drawing, G, Rect } from '@/ui/kit/Drawing';
import { theme } from '@/ui/theme';

const { message, tagMessage } = theme.tokens.colors;

/** A pile of contact cards: the picture of a search without a match. */
export const NoContactsToDisplayIcon = () => (
  <Drawing width={232} height={232} viewBox="0 0 232 232">
    <Circle cx={116} cy={116} r={116} fill={message.light} />
    {[-4, 3, -2, 4, -3].map((tilt, index) => (
      <G key={index} transform={`translate(66 ${22 + index * 39}) rotate(${tilt} 50 16)`}>
        <Rect width={100} height={32} rx={4} fill={message.white} />
        <Circle cx={17} cy={16} r={9} fill={tagMessage.blue} />
        <Rect x={33} y={9} width={50} height={5} rx={1} fill={message.lightest} />
        <Rect x={33} y={18} width={34} height={5} rx={1} fill={message.lightest} />
      </G>
    ))}
  </Drawing>
);
