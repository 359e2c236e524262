import { StyleSheet, View } from 'react-native';
import { theme, type BackgroundColorKey } from '@/ui/theme';
import { drawArc } from './arc';
import { BaseText } from './BaseText';
import { Circle, Drawing, Path } from './Drawing';

type CircularProgressProps = {
  /** The share done, from 0 to 1. */
  progress?: number;
  /** To the middle of the ring's line. */
  radius?: number;
  arcWidth?: number;
  /** Where the done part begins; 90 is the top. */
  startingAngle?: number;
  /** Of the percentage. */
  fontSize?: number;
  /** Stands under the percentage while the ring is partly full. */
  label?: string;
};

/** A ring that fills clockwise round its percentage. */
export function CircularProgress({
  progress,
  radius = 60,
  arcWidth = 10,
  startingAngle = 90,
  fontSize = typography.fontSize[4] + 2,
  label,
}: CircularProgressProps) {
  const done = progress || 0;
  const isPartial = done > 0 && done < 1;
  const centre = radius + arcWidth;
  const size = centre * 2;
  const percentage = Math.round(done * 100);

  // A full circle has no start and end to draw between, so every ring stays one degree short.
  const doneUntil = startingAngle + 359 * done;
  const arc = (color: BackgroundColorKey, from: number, to: number) => (
    <Path
      d={drawArc(centre, centre, radius, from, to)}
      stroke={colors.background[color]}
      strokeWidth={arcWidth}
      strokeLinecap={isPartial ? 'square' : 'round'}
    />
  );

  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuenow={percentage}
      style={{ width: size, height: size }}
    >
      <Drawing width={size} height={size}>
        {isPartial ? (
          <>
            <Circle cx={centre} cy={centre} r={radius} fill={colors.background.white} />
            {arc('action', startingAngle, doneUntil)}
            {arc('light', doneUntil, startingAngle + 360)}
          </>
        ) : (
          arc(done ? 'action' : 'light', 0, 359)
        )}
      </Drawing>
      <View style={styles.middle}>
        <BaseText base={styles.percentage} style={{ fontSize }}>
          {percentage}%
        </BaseText>
        {isPartial && label && (
          <BaseText base={styles.label} style={{ fontSize: fontSize * 0.55 }}>
            {label}
          </BaseText>
        )}
      </View>
    </View>
  );
}

const { colors, typography } = theme.tokens;
const text = {
  fontFamily: typography.fontFamily.body.semiBold,
  fontWeight: typography.fontWeight.semiBold,
};
const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  percentage: { ...text, color: colors.message.black },
  label: { ...text, color: colors.message.mid },
});
