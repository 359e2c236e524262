import { trackEvent } from '@/core/analytics';
import { waitMs } from '@/core/dates';
import { useToggle } from '@/core/useToggle';
import { getFullAddress } from '@/customers/addresses';
import { openMaps } from '@/device/maps';
import { ActionSheet, Card, SummaryItem } from '@/ui/kit';
import { AddressCard } from '../AddressCard';
import type { JobDetails } from '../useJobDetails';

/** An iPhone asks for the maps app on a sheet of its own, which must wait for this one to go. */
const SHEET_GONE_MS = 500;

/** The way to the job, in the engineer's maps app. */
export function TravelToJob({ data: { job } }: { data: JobDetails }) {
  const { id, address } = job;
  const [isOpen, toggle] = useToggle();
  const place = getFullAddress(address);

  async function travel() {
    toggle();
    trackEvent('Navigation opened', { job_id: id, job_city: address?.town ?? '' });
    await waitMs(SHEET_GONE_MS);
    await openMaps(place);
  }

  return (
    <>
      <Card onPress={place ? toggle : undefined}>
        <SummaryItem label="Travel to the Job" iconRight="navigate">
          <AddressCard address={address} />
        </SummaryItem>
      </Card>
      <ActionSheet
        heading={place}
        modalProps={{ isVisible: isOpen }}
        dismiss={toggle}
        actions={[{ label: 'Travel to the Job', action: travel }]}
      />
    </>
  );
}
