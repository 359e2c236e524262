import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tags } from '@/jobs/cards/Tags';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';

type Props = ComponentProps<typeof Tags> & {
  /** The rows, with a line between them. */
  children?: ReactNode;
  onPress?(): void;
};

/** The white box of an invoice, a quote or a certificate. */
export function DocumentBox({ tags, children, onPress }: Props) {
  const Area = onPress ? PressableOpacity : View;
  return (
    <Area {...(onPress && { onPress })} style={styles.box}>
      <Tags tags={tags} />
      <Stack dividers spaceBetween={4}>
        {children}
      </Stack>
    </Area>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  box: {
    padding: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
});
