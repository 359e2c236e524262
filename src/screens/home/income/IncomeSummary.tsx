import { StyleSheet } from 'react-native';
import { fullyFormatAsMoney } from '@/core/money';
import { useNavigateToPartnerInvoices } from '@/core/navigation/partnerLists';
import { usePartners } from '@/core/partners/partners';
import { format } from '@/core/time/dates';
import { counted } from '@/ui/counted';
import { AlertWidget } from '@/ui/kit/AlertWidget';
import { Heading2 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { isMissing, Missing } from '../Missing';
import { InvoiceWidget } from './InvoiceWidget';
import { useGetIncome } from './useGetIncome';

/** What came in this month, and what should have. */
export function IncomeSummary({ today }: { today: Date }) {
  const { income, queries, overdue, overdueInvoices, overdueAmount } = useGetIncome(today);
  const { isPrivateAllowed, privatePartnerId } = usePartners();
  const navigateToPartnerInvoices = useNavigateToPartnerInvoices();
  return (
    <Stack spaceBetween={3}>
      <Heading2>{`Your Income for ${format(today, 'LLLL')}`}</Heading2>
      <InvoiceWidget income={income} isMissing={queries.some(isMissing)} />
      <Missing message="Failed to load your income" queries={[...queries, overdue]} />
      {overdueInvoices > 0 && isPrivateAllowed && (
        <WarningWidget
          text={counted(overdueInvoices, 'Overdue Invoice')}
          subText={fullyFormatAsMoney(overdueAmount, '£')}
          onPress={() =>
            navigateToPartnerInvoices({
              partnerId: privatePartnerId ?? undefined,
              filter: 'Overdue',
            })
          }
        />
      )}
    </Stack>
  );
}

const WarningWidget = (warning: { text: string; subText: string; onPress(): void }) => (
  <AlertWidget {...warning} iconName="GBP" subTextColor="maroon" style={styles} />
);

const styles = StyleSheet.create({
  iconContainer: { width: 50, height: 50, backgroundColor: theme.tokens.colors.tagMessage.maroon },
});
