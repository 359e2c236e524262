import { useToggle } from '@/core/react/useToggle';
import { trackEvent } from '@/core/services/analytics';
import { getFullAddress } from '@/customers/addresses';
import { TravelSheet } from '@/customers/TravelSheet';
import { AddressCard } from '@/jobs/cards/AddressCard';
import { Card } from '@/ui/kit/Card';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { JobDetails } from '../useJobInfoScreenData';

/** Where the job is, and the way there. */
export function TravelToJob({ data: { job } }: { data: JobDetails }) {
  const { id, address } = job;
  const [isOpen, toggle] = useToggle();
  const place = getFullAddress(address);

  return (
    <>
      <Card onPress={place ? toggle : undefined}>
        <SummaryItem label="Travel to the Job" iconRight="navigate">
          <AddressCard address={address} />
        </SummaryItem>
      </Card>
      <TravelSheet
        place={place}
        label="Travel to the Job"
        isVisible={isOpen}
        dismiss={toggle}
        onTravel={() =>
          trackEvent('Navigation opened', { job_id: id, job_city: address?.town ?? '' })
        }
      />
    </>
  );
}
