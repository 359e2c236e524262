import { useState } from 'react';
import { Platform } from 'react-native';
import { useEvent } from '@/core/events';
import { useFlag } from '@/core/flags/flags';
import { useListFilters } from '@/core/lists/useListFilters';
import { useGoBackConfirmation } from '@/core/navigation/useGoBackConfirmation';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners, useRoutePartner } from '@/core/partners/partners';
import { toStatCategory } from '@/documents/categories';
import {
  getCategoryLabel,
  getFilterOptions,
  getPartnerInvoicesScreenTitle,
  getPartnerStatCategories,
} from '@/documents/invoices/invoiceCategories';
import { DocumentListScreen } from '@/documents/lists/DocumentListScreen';
import { FeedbackPopUp } from '@/ui/connected/FeedbackPopUp';
import { EmailPanel, SelectionBanner } from './EmailPanel';
import { PaidThisMonth, PartnerInvoicesSummary, useInvoiceStats } from './PartnerInvoicesSummary';
import { useInvoicesView } from './useInvoicesView';
import { toCategory, useScreenInvoices, withoutInvoices } from './useScreenInvoices';

/** The invoices to a partner, whose reports can be sent, or to the engineer's own customers. */
export function PartnerInvoicesScreen() {
  const { partner, partnerId, partnerName } = useRoutePartner();
  const { canDoBWCJobs } = usePartners();
  const { navigate } = useNavigation();
  const isPrivate = partner?.type === 'private';

  const filters = useListFilters('invoices');
  const { state } = filters;
  const category = toCategory(state.filter);
  const stats = useInvoiceStats({ partnerId, jobId: state.jobId });
  const rows = getPartnerStatCategories(stats.data, partnerName);
  const hasNone = rows.some(({ title, count }) => title === 'All' && count === 0);

  const [isSelecting, setIsSelecting] = useState(false);
  const selectsHere = useFlag('BWCInvoicesSelectionMode');
  const { selection, ...list } = useInvoicesView(useScreenInvoices(filters, partnerId), {
    category,
    isSelecting,
  });
  function stopSelecting() {
    setIsSelecting(false);
    selection.clear();
  }
  useEvent('invoices-sent', stopSelecting);
  useGoBackConfirmation(() => {
    if (!isSelecting || Platform.OS !== 'android') return 'pass';
    stopSelecting();
    return 'prevent';
  });

  const { filter, orderBy, search, jobId } = state;
  const selectButton = {
    title: 'Select',
    testID: 'select-invoice',
    onPress: () =>
      selectsHere
        ? setIsSelecting(true)
        : navigate('SelectInvoices', { partnerId, filter, orderBy, search, jobId }),
  };
  const ownTitle = isPrivate && !canDoBWCJobs ? 'Invoices' : getPartnerInvoicesScreenTitle(partner);

  return (
    <DocumentListScreen
      testID="partner-invoices-screen"
      title={isSelecting ? `${selection.ids.length} selected` : (ownTitle ?? 'Invoices')}
      back={isSelecting ? { title: 'Cancel', icon: undefined, onPress: stopSelecting } : true}
      actions={partner && !isPrivate && !isSelecting && category === 'Paid' ? [selectButton] : []}
      filters={filters}
      chips={getFilterOptions(rows)}
      stats={stats}
      searchPlaceholder="enter address, name, job type, invoice #"
      sorting={{ labels: { header: 'Sort invoices by' }, hasApplyButton: false }}
      hasSortButton={isPrivate}
      selection={
        isSelecting && (
          <SelectionBanner partnerName={partnerName} categoryLabel={getCategoryLabel(category)} />
        )
      }
      above={
        category === 'Paid' && !isPrivate ? (
          <PaidThisMonth partnerId={partnerId} />
        ) : (
          category !== 'All' && <PartnerInvoicesSummary {...toStatCategory(category, stats.data)} />
        )
      }
      hasNone={hasNone}
      footer={
        isSelecting &&
        selection.ids.length > 0 && (
          <EmailPanel
            invoiceIds={selection.ids}
            sendButtonLabel="Send"
            shouldShowSelectedCount={false}
          />
        )
      }
      {...withoutInvoices}
      {...list}
    >
      {isPrivate && <FeedbackPopUp topic="invoices" />}
    </DocumentListScreen>
  );
}
