import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tags } from '@/jobs/cards/Tags';
import { Stack } from '@/ui/kit/Stack';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';

type Props = ComponentProps<typeof Tags> & {
  /** The rows, with a line between them. */
  children?: ReactNode;
  onPress?(): void;
};

/** The white box of an invoice, a quote or a certificate. */
export function DocumentBox({ tags, children, onPress }: Props) {
  return (
    <Touchable noSlop onPress={onPress} disabled={!onPress}>
      <View style={styles.box}>
        <Tags tags={tags} />
        <Stack dividers spaceBetween={4}>
          {children}
        </Stack>
      </View>
    </Touchable>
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
