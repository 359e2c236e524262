import { StyleSheet } from 'react-native';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { commaSeparatedCurrency, roundNumberTo2DP } from '@/core/money';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useRoutePartner } from '@/core/partners/partners';
import { getStatCategories, type StatCategory } from '@/documents/categories';
import {
  getCategoryLabel,
  getPartnerInvoicesScreenTitle,
  type InvoiceCategory as Category,
} from '@/documents/invoices/invoiceCategories';
import { Screen } from '@/ui/frame/Screen';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import { useInvoiceStats } from './PartnerInvoicesSummary';

/** How many of a partner's invoices are in which state; each opens its list. */
export function PartnerInvoicesOverviewScreen() {
  const { partner, partnerId = '' } = useRoutePartner();
  const { navigate } = useNavigation();
  const stats = useInvoiceStats({ partnerId });
  useRefetchOnFocus(stats);
  return (
    <Screen
      testID="partner-invoices-overview-screen"
      title={getPartnerInvoicesScreenTitle(partner)}
      back
    >
      <Stack dividers>
        {getStatCategories(stats.data, 'partnerInvoice').map((row) => (
          <InvoiceCategory
            key={row.title}
            {...row}
            title={getCategoryLabel(row.title as Category)}
            isToResolve={row.title === 'Disputed' && partner?.type === 'bwc'}
            onPress={() => navigate('PartnerInvoiceCategory', { partnerId, category: row.title })}
          />
        ))}
      </Stack>
    </Screen>
  );
}

type RowProps = StatCategory & {
  /** The partner waits for the engineer. */
  isToResolve: boolean;
  onPress(): void;
};

const InvoiceCategory = ({ title, amount, count, color, isToResolve, onPress }: RowProps) => (
  <Touchable testID={`${title}-invoices`} noSlop onPress={onPress} style={styles.row}>
    <SummaryItem label={title} color={color}>
      {isToResolve ? (
        <Heading3 color="mid">Resolve disputed invoices</Heading3>
      ) : (
        <P size={3}>
          {amount !== undefined && `£${commaSeparatedCurrency(roundNumberTo2DP(amount))}`}
        </P>
      )}
    </SummaryItem>
    <Inline align="center" spaceBetween={2}>
      <P>{count}</P>
      <Icon name="arrowRight" color="mid" />
    </Inline>
  </Touchable>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space[4],
    backgroundColor: colors.background.white,
  },
});
