import { useState } from 'react';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { useEvent } from '@/core/events';
import { useListFilters } from '@/core/lists/useListFilters';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { getStatCategories } from '@/documents/categories';
import { getInvoiceCategoryConfigs } from '@/documents/invoices/invoiceCategories';
import { ListScreen } from '@/ui/lists/ListScreen';
import { EmailPanel } from './EmailPanel';
import { PartnerInvoicesSummary, useInvoiceStats } from './PartnerInvoicesSummary';
import { useInvoicesView } from './useInvoicesView';
import { toCategory, useScreenInvoices, withoutInvoices } from './useScreenInvoices';

const configs = getInvoiceCategoryConfigs({ isMergedView: false });

/** A partner's invoices in one state, one below the other. */
export function PartnerInvoiceCategoryScreen() {
  const { partnerId, category: asked } = useRouteParams('PartnerInvoiceCategory');
  const category = toCategory(asked);
  const config = configs[category];
  const stats = useInvoiceStats({ partnerId });
  useRefetchOnFocus(stats);
  const row = getStatCategories(stats.data, 'partnerInvoice').find(
    ({ title }) => title === category,
  );

  const [isSelecting, setIsSelecting] = useState(false);
  const { selection, ...list } = useInvoicesView(
    useScreenInvoices(useListFilters('invoices'), partnerId, config),
    { category, isSelecting, isByDay: false },
  );
  function select(isOn: boolean) {
    setIsSelecting(isOn);
    selection.clear();
  }
  useEvent('invoices-sent', () => select(false));
  const selectButton = {
    title: isSelecting ? 'Cancel' : 'Select',
    onPress: () => select(!isSelecting && Boolean(list.list.data?.length)),
  };

  return (
    <ListScreen
      testID="partner-invoice-category-screen"
      title={config.screenTitle}
      back
      actions={config.isEmailingSupported ? [selectButton] : []}
      above={row && <PartnerInvoicesSummary {...row} title={category} />}
      footer={isSelecting && <EmailPanel invoiceIds={selection.ids} />}
      {...withoutInvoices}
      {...list}
    />
  );
}
