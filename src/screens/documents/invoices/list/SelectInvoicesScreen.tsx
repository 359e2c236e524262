import { useEvent } from '@/core/events';
import { useListFilters } from '@/core/lists/useListFilters';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useRoutePartner } from '@/core/partners/partners';
import { getCategoryLabel } from '@/documents/invoices/invoiceCategories';
import { ListScreen } from '@/ui/lists/ListScreen';
import { EmailPanel, SelectionBanner } from './EmailPanel';
import { PaidThisMonth } from './PartnerInvoicesSummary';
import { useInvoicesView } from './useInvoicesView';
import { toCategory, useScreenInvoices, withoutInvoices } from './useScreenInvoices';

/** The list that opened it once more, to tick the invoices whose reports are to be sent. */
export function SelectInvoicesScreen() {
  const { partnerId, partnerName } = useRoutePartner();
  const { pop } = useNavigation();
  const filters = useListFilters('invoices');
  const category = toCategory(filters.state.filter);
  const { selection, ...list } = useInvoicesView(useScreenInvoices(filters, partnerId), {
    category,
    isSelecting: true,
  });
  // The email's form still covers it, and closes next.
  useEvent('invoices-sent', () => pop());

  return (
    <ListScreen
      testID="select-invoices-screen"
      title="Select Invoices"
      back
      controls={
        <SelectionBanner partnerName={partnerName} categoryLabel={getCategoryLabel(category)} />
      }
      above={category === 'Paid' && <PaidThisMonth partnerId={partnerId} />}
      footer={<EmailPanel invoiceIds={selection.ids} />}
      {...withoutInvoices}
      {...list}
    />
  );
}
