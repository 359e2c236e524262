import { Circle, Drawing, G, Rect, type DrawingProps } from '@/ui/kit/Drawing';
import { theme } from '@/ui/theme';

const { message, tagMessage } = theme.tokens.colors;

/** Fading certificates: the picture of a list without any. */
export const NoRecordsToDisplayIcon = (drawing: Omit<DrawingProps, 'children'>) => (
  <Drawing width={233} height={232} viewBox="0 0 233 232" {...drawing}>
    <Circle cx={116.5} cy={116} r={116} fill={message.light} />
    <CertificateCard y={22} tilt={-4} opacity={0.9} />
    <CertificateCard y={72} tilt={3} opacity={0.7} />
    <CertificateCard y={122} tilt={-3} opacity={0.5} />
    <CertificateCard y={172} tilt={4} opacity={0.3} />
  </Drawing>
);

type CardProps = { y: number; tilt: number; opacity: number };

const CertificateCard = ({ y, tilt, opacity }: CardProps) => (
  <G transform={`translate(71 ${y}) rotate(${tilt} 45 21)`} opacity={opacity}>
    <Rect width={91} height={42} rx={2.3} fill={message.white} />
    <Rect x={7} y={7} width={18} height={7} rx={1} fill={tagMessage.cyan} />
    <Rect x={28} y={7} width={24} height={7} rx={1} fill={message.lightest} />
    <Rect x={55} y={7} width={16} height={7} rx={1} fill={message.lightest} />
    <Rect x={7} y={24} width={10} height={10} rx={1} fill={message.error} />
    <Rect x={21} y={24} width={10} height={10} rx={1} fill={message.success} />
  </G>
);
