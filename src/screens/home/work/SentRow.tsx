import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { Inline } from '@/ui/kit/Inline';
import { SmallInfoWidget } from '../InfoWidgets';
import { toFigure } from '../Missing';
import type { SentStats } from './useWorkStats';

/** What the engineer sent to customers. */
export function SentRow({ invoices, records }: SentStats) {
  const { privatePartnerId, canDoBWCJobs } = usePartners();
  const { navigate } = useNavigation();
  // Whose list to open, the partners tell: until then there is nothing to press.
  const openInvoices =
    privatePartnerId && (() => navigate('PrivateInvoices', { partnerId: privatePartnerId }));
  return (
    <Inline spaceBetween={3}>
      <SmallInfoWidget
        icon="GBP"
        iconColor="amber"
        text={canDoBWCJobs ? 'Private Invoices\nSent' : 'Invoices Sent'}
        onPress={openInvoices || undefined}
        {...toFigure(invoices, ({ tradesperson }) => tradesperson?.invoiceStats?.sent)}
      />
      <SmallInfoWidget
        icon="ribbon"
        iconColor="lime"
        text={canDoBWCJobs ? 'Private Certificates Sent' : 'Certificates Sent'}
        onPress={() => navigate('Records')}
        {...toFigure(records, ({ tradesperson }) => tradesperson?.recordStats?.total)}
      />
    </Inline>
  );
}
