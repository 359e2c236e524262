import type { InvoiceCardInvoiceFragment } from '@/api/types';
import type { StatusInfo } from '@/jobs/cards/StatusText';
import { InvoiceCardItem } from './InvoiceCardItem';
import { getInvoiceStatusColor } from './invoiceCategories';
import { LegacyInvoiceCard, NewInvoiceCard } from './PartnerInvoiceCard';

type Props = {
  invoice: InvoiceCardInvoiceFragment;
  /** Of the list, for invoices that have no status of their own. */
  statusInfo?: StatusInfo;
  showInvoiceTotal?: boolean;
  showCompletedDate?: boolean;
};

/** Any invoice in a list. */
export function ListedInvoice({ invoice, statusInfo, ...shown }: Props) {
  const { id, isPrivateInvoice, jobId, jobReferenceId, status } = invoice;
  if (isPrivateInvoice) return <InvoiceCardItem invoice={invoice} {...shown} />;
  if (!jobId) return <LegacyInvoiceCard id={jobReferenceId || id} />;
  const ownStatus =
    status && status !== 'N/A'
      ? { label: status, color: getInvoiceStatusColor(invoice) }
      : undefined;
  return (
    <NewInvoiceCard
      invoice={{ ...invoice, jobId }}
      statusInfo={ownStatus ?? statusInfo}
      {...shown}
    />
  );
}
