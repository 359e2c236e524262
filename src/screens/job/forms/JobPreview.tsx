import { format, parseISO } from '@/core/time/dates';
import { AddressCard } from '@/customers/AddressSection';
import { now } from '@/device/clock';
import { JobCard } from '@/jobs/cards/JobCard';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { DividerComponent } from '@/ui/kit/dividers';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { JobDraft } from './useJobDraft';

const tags = [{ name: 'brand', label: 'PRIVATE', style: 'purple' }];

type Props = { draft: JobDraft; createdAt?: string | null };

/** The job as it will be. */
export function JobPreview({ draft, createdAt }: Props) {
  const { customer, customerQuery, contact, address } = draft;
  if (customerQuery.loading && !contact) return <Spinner fill />;
  const query = { ...customerQuery, error: contact ? undefined : customerQuery.error };
  return (
    <ErrorGuard query={query} message="Something went wrong.">
      <JobCard tags={tags} contactName={contact?.fullName}>
        {(address || Boolean(customer?.customerAddresses.length)) && (
          <AddressCard address={address} />
        )}
        <DividerComponent space={4} />
        <SummaryItem label="Added">
          <P>{format(createdAt ? parseISO(createdAt) : now(), 'EEE dd MMM')}</P>
        </SummaryItem>
      </JobCard>
    </ErrorGuard>
  );
}
