import { memo } from 'react';
import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ActionList, type ActionListItem } from '@/ui/kit/ActionList';
import {
  actionLook,
  DocumentCard,
  getJobAddressOrContactAddress,
  useJobTypeName,
} from '../card/DocumentCard';
import { useSendAction } from '../sending/openSending';
import { getDateLabel, getDateText, getStatusColor, getStatusLabel } from './cardStatus';
import { invoices } from './invoices';
import { useMarkInvoiceAsPaid } from './useMarkInvoiceAsPaid';

type Props = {
  invoice: InvoiceCardInvoiceFragment;
  showInvoiceTotal?: boolean;
  showCompletedDate?: boolean;
};

/** One of the engineer's own invoices in a list, with what can be done with it now. */
export const InvoiceCardItem = memo(function InvoiceCardItem({
  invoice,
  showInvoiceTotal = true,
  showCompletedDate = true,
}: Props) {
  const { status, contact, total } = invoice;
  const navigation = useNavigation();
  return (
    <DocumentCard
      documentLabel="Invoice"
      documentSubLabel={useJobTypeName(invoice.jobId)}
      status={{ color: getStatusColor(status), label: getStatusLabel(invoice) }}
      contactName={contact?.fullName}
      addressText={getJobAddressOrContactAddress(invoice)}
      amount={showInvoiceTotal ? total : undefined}
      dateLabel={showCompletedDate ? getDateLabel(invoice) : undefined}
      dateText={showCompletedDate ? getDateText(invoice) : undefined}
      actionList={<InvoiceActionList invoice={invoice} />}
      onPress={() => invoices.openDetails(navigation, invoice.id)}
    />
  );
});

function InvoiceActionList({ invoice }: Pick<Props, 'invoice'>) {
  const [markAsPaid, isBusy] = useMarkInvoiceAsPaid(invoice);

  const send = useSendAction(invoices, invoice);
  const pay: ActionListItem = {
    ...actionLook,
    label: 'Mark as paid',
    icon: 'GBP',
    onPress: markAsPaid,
    busy: isBusy,
  };
  return <ActionList actions={invoice.paidAt ? [send] : [send, pay]} />;
}
