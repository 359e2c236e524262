import { StyleSheet, View, type ViewProps } from 'react-native';
import { theme } from '@/ui/theme';

export type SkeletonProps<Color> = ViewProps & {
  /** The length of the text that is to come; without it the bar is as wide as its place. */
  characters?: number;
  color?: Color;
};

type SkeletonBarProps = Omit<SkeletonProps<string>, 'color'> & {
  fill?: string;
  height: number;
  characterWidth: number;
};

/** Stands in for a text that is still loading. */
export function SkeletonBar({
  characters,
  fill,
  height,
  characterWidth,
  style,
  ...view
}: SkeletonBarProps) {
  const width = characters && characters * characterWidth;
  const isNamed = view['aria-label'] !== undefined;
  return (
    <View
      accessible={isNamed}
      role={isNamed ? 'img' : undefined}
      {...view}
      style={[styles.bar, { backgroundColor: fill, height, width }, style]}
    />
  );
}

const { space, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  bar: { marginVertical: space[1], maxWidth: '100%', borderRadius: borderRadius.small },
});
