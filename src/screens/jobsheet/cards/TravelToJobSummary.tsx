import { env } from '@/core/env';
import { useToggle } from '@/core/react/hooks';
import { getAddressString, getFullAddress } from '@/customers/addresses';
import { TravelSheet } from '@/customers/TravelSheet';
import { ActionList } from '@/ui/kit/ActionList';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import type { JobWithSheet } from '../useJobSheetData';
import { useOnStartTravelToJob } from '../useOnStartJob';
import { CardButton, JobSheetCard, LockIcon } from './JobSheetCard';
import type { SectionCardProps } from './SectionSummaryCard';

/** Where the job is, and that the engineer has set off. */
export function TravelToJobSummary({ job, section, isLocked }: SectionCardProps) {
  const hasStarted = Boolean(job.startedTravelAt);
  const [isOpen, toggle] = useToggle(!hasStarted);
  const [start, isStarting] = useOnStartTravelToJob(job);

  const fold = isOpen
    ? { title: 'Hide', label: 'Hide job address' }
    : { title: 'Show', label: 'Show job address' };
  const button = hasStarted ? (
    <CardButton {...fold} onPress={toggle} />
  ) : isStarting ? (
    <Spinner color="action" />
  ) : (
    <CardButton title="START" label="Start travel to the job" onPress={start} />
  );

  return (
    <JobSheetCard
      testID={`${section.type}-summary`}
      title="Travel to the Job"
      mark={hasStarted ? 'done' : undefined}
      action={isLocked ? <LockIcon /> : button}
    >
      {isOpen && <JobAddress address={job.address} />}
    </JobSheetCard>
  );
}

function JobAddress({ address }: Pick<JobWithSheet, 'address'>) {
  const [isOpen, toggle] = useToggle();
  const place = getFullAddress(address);
  if (!address || !place)
    return <P color="dark">No customer address. Please contact us at {env.ZERVIO_SUPPORT_EMAIL}</P>;
  const canBeFound = Boolean(address.line1 || address.postcode);
  const label = 'Get directions';
  const lines = [address.line1, address.line2, getAddressString(address)].filter(Boolean);
  return (
    <>
      <P color="dark">{lines.join('\n')}</P>
      {canBeFound && (
        <ActionList actions={[{ label, icon: 'navigate', color: 'action', onPress: toggle }]} />
      )}
      <TravelSheet place={place} label={label} isVisible={isOpen} dismiss={toggle} />
    </>
  );
}
