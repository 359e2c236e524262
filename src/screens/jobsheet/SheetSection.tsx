import { useEffect, useRef, type ComponentType } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackJobSheetSectionCompleted } from '@/jobs/jobEvents';
import type { SectionDefinition } from '@/report/sheet/definition';
import { getJobSheetReport } from '@/report/sheet/report';
import { getSectionState, type SectionState } from '@/report/sheet/verdicts';
import type { SectionCardProps } from './cards/SectionSummaryCard';
import { UnsavedNote } from './cards/UnsavedNote';
import type { JobWithSheet } from './useJobSheetData';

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
  const shared = { job, section, isLocked };
  return (
    <View>
      <Card
        {...shared}
        values={getJobSheetReport(job.jobSheet).sections[section.name]}
        state={state}
        open={(instanceId) =>
          push('JobSheetSection', {
            jobSheetId: job.jobSheet.id,
            jobId: job.id,
            sectionName: section.name,
            instanceId,
          })
        }
      />
      {/* Items have cards of their own. */}
      {!section.config?.many && <UnsavedNote {...shared} />}
    </View>
  );
}

/** Tells once when a section gets complete while its card is in view, and once when it is, but wrong. */
function useCompletionEvent(
  job: JobWithSheet,
  sectionName: string,
  { isComplete, isValid }: SectionState,
) {
  const told = useRef({ valid: isComplete, invalid: isValid });
  useEffect(() => {
    const outcome = isValid ? 'valid' : 'invalid';
    if (!isComplete || told.current[outcome]) return;
    told.current[outcome] = true;
    // The collectors expect the sheet's id in the place of the job's.
    trackJobSheetSectionCompleted({ ...job, id: job.jobSheet.id }, sectionName, isValid);
  });
}
