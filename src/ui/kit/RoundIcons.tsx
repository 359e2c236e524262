import { theme } from '@/ui/theme';
import { Circle, Drawing, Path, type DrawingProps } from './Drawing';

type Props = Omit<DrawingProps, 'children'>;

const MINUS = 'M17 21H31V23H17Z';
const PLUS = 'M23 15H25V21H31V23H25V29H23V23H17V21H23Z';
const frame = { viewBox: '0 0 48 48' };
const { blue } = theme.tokens.colors.message;

const Ring = ({ sign, ...drawing }: Props & { sign: string }) => (
  <Drawing width={49} height={49} {...frame} {...drawing}>
    <Circle cx={24} cy={22} r={21} stroke={blue} strokeWidth={2} />
    <Path d={sign} fill={blue} />
  </Drawing>
);

export const RoundMinusIcon = (drawing: Props) => <Ring sign={MINUS} {...drawing} />;
export const RoundPlusIcon = (drawing: Props) => <Ring sign={PLUS} {...drawing} />;

/** A white minus on a disc. */
export const InvertedRoundMinusIcon = ({
  color = theme.tokens.colors.background.action,
  ...drawing
}: Props & { color?: string }) => (
  <Drawing width={52} height={52} {...frame} {...drawing}>
    <Circle cx={24} cy={22} r={22} fill={color} />
    <Path d={MINUS} fill="white" />
  </Drawing>
);
