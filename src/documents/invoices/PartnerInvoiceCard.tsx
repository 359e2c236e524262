import type { ComponentProps } from 'react';
import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { convertNumberTo2DPString } from '@/core/money';
import { useNavigation } from '@/core/navigation/useNavigation';
import { format, parseISO } from '@/core/time/dates';
import { NewCard } from '@/jobs/cards/NewCard';
import type { StatusInfo } from '@/jobs/cards/StatusText';
import { Tags } from '@/jobs/cards/Tags';
import { useJobDetailsCardData } from '@/jobs/cards/useJobDetailsCardData';
import { Card } from '@/ui/kit/Card';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { getJobAddressOrContactAddress } from '../card/DocumentCard';

type Props = ComponentProps<typeof NewCard> & {
  invoice: InvoiceCardInvoiceFragment & { jobId: string };
  statusInfo?: StatusInfo;
  showInvoiceTotal?: boolean;
  showCompletedDate?: boolean;
};

/** A partner's invoice: the card of the job that it is for. Until the job is there, the invoice tells. */
export function NewInvoiceCard({
  invoice,
  statusInfo,
  showInvoiceTotal = true,
  showCompletedDate = true,
  ...card
}: Props) {
  const { jobId, amount, contact, jobReferenceId } = invoice;
  const { push } = useNavigation();
  const opensJob = useFlag('showSlimJobCardInJobSheetFinal');
  const job = useJobDetailsCardData(jobId).data;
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
      onPress={() => push(opensJob ? 'JobInfo' : 'JobSheet', { jobId })}
      {...card}
    />
  );
}

/** A partner's invoice whose job isn't here: older than the app, mostly. */
export const LegacyInvoiceCard = ({ id }: { id: string }) => (
  <Card>
    <Stack spaceBetween={2}>
      <Tags tags={[{ name: 'id', label: id, style: 'grey' }]} />
      <P>
        Sorry, we do not have the job details for this invoice. Access them through the web portal.
      </P>
    </Stack>
  </Card>
);
