import type { ComponentProps } from 'react';
import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { convertNumberTo2DPString } from '@/core/money';
import { useNavigation } from '@/core/navigation/useNavigation';
import { format, parseISO } from '@/core/time/dates';
import type { StatusInfo } from '@/jobs/cards/cardParts';
import { NewCard } from '@/jobs/cards/NewCard';
import { Tags } from '@/jobs/cards/Tags';
import { useJobDetailsCardData } from '@/jobs/cards/useJobDetailsCardData';
import { useOpenJobSheet } from '@/jobs/useOpenJobSheet';
import { Card } from '@/ui/kit/Card';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { getJobAddressOrContactAddress } from '../card/DocumentCard';
import { InvoiceCardItem } from './InvoiceCardItem';
import { getInvoiceStatusColor } from './invoiceCategories';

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

type NewInvoiceCardProps = ComponentProps<typeof NewCard> & {
  invoice: InvoiceCardInvoiceFragment & { jobId: string };
  statusInfo?: StatusInfo;
  showInvoiceTotal?: boolean;
  showCompletedDate?: boolean;
};

/** A partner's invoice: the card of the job that it is for. Until the job is there, the invoice tells. */
function NewInvoiceCard({
  invoice,
  statusInfo,
  showInvoiceTotal = true,
  showCompletedDate = true,
  ...card
}: NewInvoiceCardProps) {
  const { jobId, amount, contact, jobReferenceId } = invoice;
  const { push } = useNavigation();
  const openJobSheet = useOpenJobSheet();
  const job = useJobDetailsCardData(jobId).data;
  // Until the job is there only its own page leads to the right sheet.
  const opensJob = useFlag('showSlimJobCardInJobSheetFinal') || !job;
  const completedAt = job?.job.completedAt;
  return (
    <NewCard
      documentLabel="Invoice"
      status={statusInfo}
      brandTag={job?.brandTag}
      idTagLabel={job?.reference ?? jobReferenceId ?? undefined}
      contactName={job?.contactName ?? contact?.fullName}
      address={{
        addressText: job ? job.townAndPostCode : getJobAddressOrContactAddress(invoice),
      }}
      amount={showInvoiceTotal && amount ? convertNumberTo2DPString(amount) : undefined}
      dateLabel={showCompletedDate ? 'Completed' : undefined}
      dateText={completedAt ? format(parseISO(completedAt), 'EEE dd MMM') : undefined}
      onPress={() => (opensJob ? push('JobInfo', { jobId }) : openJobSheet(job.job))}
      {...card}
    />
  );
}

/** A partner's invoice whose job isn't here: older than the app, mostly. */
const LegacyInvoiceCard = ({ id }: { id: string }) => (
  <Card>
    <Stack spaceBetween={2}>
      <Tags tags={[{ name: 'id', label: id, style: 'grey' }]} />
      <P>
        Sorry, we do not have the job details for this invoice. Access them through the web portal.
      </P>
    </Stack>
  </Card>
);
