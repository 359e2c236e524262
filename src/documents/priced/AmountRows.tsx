import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryLabel } from '@/ui/kit/SummaryItem';
import { theme, type MessageColorKey } from '@/ui/theme';

/** A white block of sums: a row of a form, or a card among others. */
export const AmountRows = ({ isCard, children }: { isCard?: boolean; children: ReactNode }) => (
  <Stack spaceBetween={2} style={[styles.block, isCard && styles.card]}>
    {children}
  </Stack>
);

type RowProps = {
  label: string;
  amount: string;
  color?: MessageColorKey;
  /** What the others lead to. */
  strong?: boolean;
  /** The label is somebody's own words: they stay as typed. */
  isTyped?: boolean;
  testID?: string;
};

export const AmountRow = ({ label, amount, color, strong, isTyped, testID }: RowProps) => (
  <Inline spreadItems align="center" spaceBetween={3}>
    <SummaryLabel textTransform={isTyped ? 'none' : undefined} style={styles.label}>
      {label}
    </SummaryLabel>
    <P
      color={color}
      align="right"
      style={styles.amount}
      weight={strong ? '700' : undefined}
      testID={testID}
    >
      {amount}
    </P>
  </Inline>
);

const { padding, backgroundColor } = theme.actionCard;
const styles = StyleSheet.create({
  block: {
    padding: theme.tokens.space[padding],
    backgroundColor: theme.tokens.colors.background[backgroundColor],
  },
  card: { borderRadius: theme.tokens.borderRadius.medium },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
});
