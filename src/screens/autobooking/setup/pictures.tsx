import type { ReactNode } from 'react';
import { Circle, Drawing, G, Path, Rect } from '@/ui/kit/Drawing';
import { palette } from '@/ui/theme/palette';

const { white, blue, grey, teal, yellow, lime, green, red } = palette;

/** A resident's phone, on which a service has just been booked. */
export const WelcomeImage = () => (
  <Drawing width="100%" height="100%" viewBox="0 0 375 347">
    <Circle cx={188} cy={200} r={165} fill={white} fillOpacity={0.08} />
    <Circle cx={188} cy={200} r={120} fill={white} fillOpacity={0.1} />
    <Rect x={98} y={40} width={180} height={330} rx={26} fill={blue.darkest} />
    <Rect x={106} y={48} width={164} height={320} rx={19} fill={white} />
    <Rect x={168} y={56} width={40} height={7} rx={3.5} fill={blue.darkest} />
    <Rect x={122} y={82} width={84} height={12} rx={6} fill={blue.darkest} />
    <Rect x={122} y={102} width={124} height={8} rx={4} fill={grey.light} />
    {[128, 178, 228].map((y, row) =>
      [122, 168, 214].map((x, column) => {
        const isBooked = row === 1 && column === 1;
        return (
          <Rect
            key={`${x}-${y}`}
            x={x}
            y={y}
            width={40}
            height={40}
            rx={8}
            fill={isBooked ? blue.base : blue.lightest}
          />
        );
      }),
    )}
    <Path
      d="M179 198l7 7l12 -13"
      stroke={white}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Rect x={122} y={284} width={132} height={34} rx={8} fill={green.base} />
    <Rect x={158} y={297} width={60} height={8} rx={4} fill={white} />
    <G transform="translate(240 92)">
      <Path
        d="M18 0H102a18 18 0 0 1 18 18V46a18 18 0 0 1 -18 18H44L24 82V64H18a18 18 0 0 1 -18 -18V18a18 18 0 0 1 18 -18Z"
        fill={yellow.base}
      />
      <Rect x={18} y={20} width={84} height={8} rx={4} fill={blue.darkest} />
      <Rect x={18} y={36} width={56} height={8} rx={4} fill={blue.darkest} />
    </G>
  </Drawing>
);

/** A town map with the way from one job to the next. It fills its place and loses what is too much. */
export const DriveTimeImage = () => (
  <Drawing width="100%" height="100%" viewBox="0 0 400 400" preserveAspectRatio="xMidYMid slice">
    <Rect width={400} height={400} fill={lime.lightest} />
    <Path
      d="M-10 92H410M-10 232H410M84 -10V410M204 -10V410M322 -10V410M204 232L410 20"
      stroke={white}
      strokeWidth={18}
    />
    <Path d="M0 300C90 270 130 340 220 320S350 370 400 350V400H0Z" fill={blue.lighter} />
    {[
      [112, 118],
      [152, 158],
      [232, 118],
      [20, 130],
      [346, 256],
      [232, 262],
      [110, 20],
      [24, 258],
    ].map(([x, y]) => (
      <Rect key={`${x}-${y}`} x={x} y={y} width={30} height={30} rx={5} fill={lime.light} />
    ))}
    <Path
      d="M84 232H204V92H322"
      stroke={blue.base}
      strokeWidth={9}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={84} cy={232} r={17} fill={white} />
    <Circle cx={84} cy={232} r={10} fill={blue.base} />
    <Path
      d="M322 94c-17 -23 -29 -35 -29 -50a29 29 0 0 1 58 0c0 15 -12 27 -29 50Z"
      fill={red.base}
    />
    <Circle cx={322} cy={44} r={11} fill={white} />
    <G transform="translate(170 142)">
      <Path
        d="M2 32c0 -8 4 -11 11 -13l9 -14c2 -3 4 -5 8 -5h22c3 0 6 2 7 5l9 14c7 2 11 5 11 13v14H2Z"
        fill={yellow.base}
      />
      <Path d="M24 17l9 -10h9v10ZM46 17V7h8l6 10Z" fill={blue.darkest} />
      <Circle cx={22} cy={47} r={9} fill={blue.darkest} />
      <Circle cx={60} cy={47} r={9} fill={blue.darkest} />
    </G>
  </Drawing>
);

const ROWS = [44, 125, 206];

/** A slot with its jobs one under the other, between two more that the edges cut off. */
export const JobsPerSlotImage = () => (
  <Drawing width="100%" height="100%" viewBox="0 0 375 288">
    <G opacity={0.7}>
      <Column x={-176} pills={[]} />
      <Column x={321} pills={[blue.lighter]} />
    </G>
    <Column x={72.5} pills={[blue.lighter, teal.lighter, grey.lighter]}>
      {ROWS.map((y) => (
        <G key={y}>
          <Rect x={16} y={y + 36} width={180} height={7} rx={3.5} fill={grey.lighter} />
          <Rect x={16} y={y + 49} width={150} height={7} rx={3.5} fill={grey.lighter} />
          <Rect x={16} y={y + 62} width={110} height={7} rx={3.5} fill={grey.lighter} />
        </G>
      ))}
    </Column>
  </Drawing>
);

type ColumnProps = { x: number; pills: string[]; children?: ReactNode };

const Column = ({ x, pills, children }: ColumnProps) => (
  <G transform={`translate(${x} 0)`}>
    <Rect width={230} height={288} fill={white} />
    <Rect width={230} height={34} fill={grey.lightest} />
    <Rect x={85} y={13} width={60} height={8} rx={4} fill={grey.darkest} />
    {ROWS.slice(1).map((y) => (
      <Rect key={y} y={y - 1} width={230} height={2} fill={grey.lightest} />
    ))}
    {ROWS.map((y) =>
      pills.map((fill, place) => (
        <Rect
          key={`${y}-${fill}`}
          x={16 + place * 58}
          y={y + 12}
          width={50}
          height={14}
          rx={7}
          fill={fill}
        />
      )),
    )}
    {children}
  </G>
);
