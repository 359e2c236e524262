import { useState } from 'react';
import { useFlag } from '@/core/flags/flags';
import { usePartners } from '@/core/partners/partners';
import { useCanDoPrivateJobs } from '@/core/session/useCanDoPrivateJobs';
import { AutobookNoResponseBanner } from '@/jobs/inbox/AutobookNoResponseBanner';
import { UnbookedCalloutsBanner } from '@/jobs/inbox/UnbookedCalloutsBanner';
import { Heading2 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import { DaySummary } from './DaySummary';
import { PeriodSummary } from './PeriodSummary';
import { SectionSwitch, type Section } from './SectionSwitch';

/** How the engineer's work is going, and what of it waits. */
export function WorkSummary({ today }: { today: Date }) {
  const [section, setSection] = useState<Section>('Today');
  const { partners, isPrivateAllowed, canDoBWCJobs } = usePartners('cache-and-network');
  const hasNoResponse = useFlag('autobookNoResponseViews');
  // Until the partners are known, the session's word keeps the page from jumping.
  const canDoPrivateJobs = useCanDoPrivateJobs();
  const shown = { today, showsSent: partners ? isPrivateAllowed : canDoPrivateJobs };

  return (
    <Stack spaceBetween={3}>
      <Heading2>Your work</Heading2>
      <SectionSwitch selected={section} onSelect={setSection} />
      {section === 'Today' && <DaySummary {...shown} />}
      {section === 'This Week' && <PeriodSummary key="week" type="Week" {...shown} />}
      {section === 'This Month' && <PeriodSummary key="month" type="Month" {...shown} />}
      {canDoBWCJobs && <UnbookedCalloutsBanner />}
      {canDoBWCJobs && hasNoResponse && <AutobookNoResponseBanner />}
    </Stack>
  );
}
