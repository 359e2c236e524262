/*
 * Shows the month's invoiced total and its change, laid out by the kinds of work the engineer may
 * do. With both kinds, the private and BWC shares stand below and each leads to its invoices.
 * Without private work, the total itself is what leads there. A known total of zero gives way to
 * an invitation to create an invoice, if private work is allowed.
 */
import { StyleSheet } from 'react-native';
import { fullyFormatAsMoney } from '@/core/money';
import { useNavigateToPartnerInvoices } from '@/core/navigation/partnerLists';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { ask } from '@/device/ask';
import { Card } from '@/ui/kit/Card';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import { EmptyWidget } from '../EmptyWidget';
import { Figure } from '../Figure';
import type { Income } from './income';

type Props = { /** Nothing until it is known. */ income?: Income; isMissing: boolean };

/**
 * Passes undefined on instead of formatting it, so that Figure can tell an unknown amount from
 * zero.
 */
const toMoney = (amount?: number) =>
  amount === undefined ? undefined : fullyFormatAsMoney(amount, '£');

/** What was invoiced this month, for whom, and how that compares. */
export function InvoiceWidget({ income, isMissing }: Props) {
  const { isPrivateAllowed, canDoBWCJobs, privatePartnerId, bwcPartnerId } = usePartners();
  const { navigate } = useNavigation();
  const navigateToPartnerInvoices = useNavigateToPartnerInvoices();
  // Gives back a handler, so it can be called while rendering without navigating. A null id
  // becomes undefined on the way.
  const open = (partnerId?: string | null) => () =>
    navigateToPartnerInvoices({ partnerId: partnerId ?? undefined });

  // Only a known zero counts: while income is undefined the comparison is false, and the usual
  // card stays with its spinner or dash. Without private work the zero is shown as a figure, since
  // the button creates a private invoice.
  if (income?.totalIncome === 0 && isPrivateAllowed)
    return (
      <EmptyWidget
        banner="🏦"
        heading="No invoices, no money"
        subtitle="Keep track of your income in Zervio"
        buttonText="Create Invoice"
        onPress={() => navigate('CreatePrivateInvoice')}
      />
    );

  // Built ahead because it is used in two places, bare or inside a pressable. The difference
  // appears only with the income, so no percentage stands beside a spinner.
  const total = (
    <Inline align="center" spaceBetween={3} style={styles.total}>
      <Figure isMissing={isMissing}>{toMoney(income?.totalIncome)}</Figure>
      {income && <Difference percentDiff={income.percentDiff} />}
    </Inline>
  );
  return (
    <Card>
      <Inline align="center" spaceBetween={2}>
        <P color="dark">Summary invoiced so far</P>
        <Touchable aria-label="Your income explained" onPress={explain}>
          <Icon name="info" color="mid" />
        </Touchable>
      </Inline>
      {isPrivateAllowed ? (
        total
      ) : (
        <PressableOpacity onPress={open(bwcPartnerId)}>{total}</PressableOpacity>
      )}
      {isPrivateAllowed && canDoBWCJobs && (
        <Inline style={styles.sources}>
          <Source
            label="Private Jobs"
            color="purple"
            amount={toMoney(income?.privateIncome)}
            isMissing={isMissing}
            onPress={open(privatePartnerId)}
          />
          <Source
            label="BWC"
            color="orange"
            amount={toMoney(income?.partnerIncome)}
            isMissing={isMissing}
            onPress={open(bwcPartnerId)}
          />
        </Inline>
      )}
    </Card>
  );
}

/**
 * The promise is dropped on purpose: the only answer is "Ok", and nothing depends on it.
 */
const explain = () =>
  void ask('Your income explained', 'Sum of invoices created and sent during the month', [
    { text: 'Ok' },
  ]);

function Difference({ percentDiff }: { percentDiff: number }) {
  // Zero counts as up: 0 reads "↑ 0% (last month)" in green, -12 reads "↓ 12% (last month)" in
  // red. The arrow carries the sign, hence the absolute value below.
  const isUp = percentDiff >= 0;
  return (
    <P size={1} color={isUp ? 'green' : 'red'}>
      {`${isUp ? '↑' : '↓'} ${Math.abs(percentDiff)}% (last month)`}
    </P>
  );
}

type SourceProps = {
  /**
   * Also goes into the testID, so a new wording renames "income-BWC" or "income-Private Jobs" too.
   */
  label: string;
  color: 'purple' | 'orange';
  /**
   * Money already formatted as text; Figure shows it as it is.
   */
  amount?: string;
  isMissing: boolean;
  onPress(): void;
};

/** One part of the sum, which leads to its invoices. */
const Source = ({ label, color, amount, isMissing, onPress }: SourceProps) => (
  <PressableOpacity testID={`income-${label}`} onPress={onPress} style={styles.source}>
    <P size={1} color={color}>
      {label}
    </P>
    <Figure Heading={Heading3} isMissing={isMissing}>
      {amount}
    </Figure>
  </PressableOpacity>
);

const { space, colors } = theme.tokens;
/**
 * The total may wrap, so that beside a long amount the difference moves to the next line. Both
 * sources have flex 1 and share their row equally, whatever the length of their amounts.
 */
const styles = StyleSheet.create({
  total: { flexWrap: 'wrap' },
  sources: {
    marginTop: space[3],
    paddingTop: space[3],
    borderTopWidth: 1,
    borderTopColor: colors.border.grey,
  },
  source: { flex: 1 },
});
