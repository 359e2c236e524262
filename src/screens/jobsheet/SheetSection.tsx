import type { ComponentType } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import type { SectionDefinition } from '@/report/sheet/definition';
import { getJobSheetReport } from '@/report/sheet/report';
import { getSectionState } from '@/report/sheet/verdicts';
import type { SectionCardProps } from './cards/SectionCard';
import { useCompletionEvent } from './useCompletionEvent';
import type { JobWithSheet } from './useJobSheet';

type Props = {
  job: JobWithSheet;
  section: SectionDefinition;
  isLocked: boolean;
  Card: ComponentType<SectionCardProps>;
};

/** A section on the sheet, as it stands. */
export function SheetSection({ job, section, isLocked, Card }: Props) {
  const { push } = useNavigation();
  const state = getSectionState(job.jobSheet, section.name);
  useCompletionEvent(job, section.name, state);
  return (
    <Card
      job={job}
      section={section}
      values={getJobSheetReport(job.jobSheet).sections[section.name]}
      state={state}
      isLocked={isLocked}
      open={(instanceId) =>
        push('JobSheetSection', {
          jobSheetId: job.jobSheet.id,
          jobId: job.id,
          sectionName: section.name,
          instanceId,
        })
      }
    />
  );
}
