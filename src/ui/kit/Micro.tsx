import { StyleSheet, type TextProps } from 'react-native';
import { createTypographyStyle, theme, type MessageColorKey } from '@/ui/theme';
import { BaseText, type TextAlign } from './BaseText';
import { SkeletonBar, type SkeletonProps } from './SkeletonBar';

type MicroProps = TextProps & { color?: MessageColorKey; align?: TextAlign };

/** A small caption in capitals. */
export function Micro({ color = 'black', ...text }: MicroProps) {
  return <BaseText base={styles.micro} color={color} {...text} />;
}

Micro.Skeleton = function MicroSkeleton({
  color = 'skeleton',
  ...bar
}: SkeletonProps<MessageColorKey>) {
  const { colors, typography } = theme.tokens;
  return (
    <SkeletonBar
      {...bar}
      fill={colors.message[color]}
      height={typography.lineHeight[2] - 10}
      characterWidth={typography.fontSize[1] * 0.65}
    />
  );
};

const styles = StyleSheet.create({ micro: createTypographyStyle(theme.tokens, theme.micro) });
