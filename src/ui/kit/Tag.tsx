import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createTypographyStyle, theme, type TagColorKey } from '@/ui/theme';
import { BaseText } from './BaseText';
import { Inline } from './Inline';
import { getTagStyleKey } from './tagColors';

const { space, borderRadius, colors, typography } = theme.tokens;

type TagProps = { title?: string; color?: TagColorKey; testID?: string };

/** The coloured pill under every tag. */
export function TagPill({ title, color, testID }: TagProps) {
  const { text, background } = colors.tag[getTagStyleKey(color)];
  return (
    <View testID={testID} style={[styles.pill, { backgroundColor: background }]}>
      <BaseText base={[styles.text, { color: text }]}>{title}</BaseText>
    </View>
  );
}

type SkeletonTagProps = { characters?: number; color?: TagColorKey };

/** A pill without a text, while the tag loads. */
export function SkeletonTag({ characters = 0, color }: SkeletonTagProps) {
  const [randomColor] = useState(pickColor);
  return (
    <View
      accessible
      role="img"
      aria-label="Loading Tag"
      style={[
        styles.pill,
        {
          backgroundColor: colors.tag[color ?? randomColor].background,
          width: 0.8 * typography.fontSize[1] * characters,
          height: typography.lineHeight[2],
        },
      ]}
    />
  );
}

function pickColor() {
  const keys = Object.keys(colors.tag) as TagColorKey[];
  return keys[Math.floor(Math.random() * keys.length)];
}

/** Tags side by side, on as many lines as they need. */
export function TagList({ children }: { children?: ReactNode }) {
  return (
    <Inline spaceBetween={1} style={styles.list}>
      {children}
    </Inline>
  );
}

const styles = StyleSheet.create({
  pill: {
    justifyContent: 'center',
    maxWidth: '100%',
    marginBottom: space[1],
    paddingHorizontal: space[theme.tag.paddingHorizontal],
    borderRadius: borderRadius[theme.tag.borderRadius],
  },
  text: createTypographyStyle(theme.tokens, theme.tag.text),
  list: { flexWrap: 'wrap' },
});
