import { useEffect, useRef, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackJobSheetSectionCompleted } from '@/jobs/jobEvents';
import type { SectionDefinition } from '@/report/sheet/definition';
import { getJobSheetReport } from '@/report/sheet/report';
import { getSectionState, type SectionState } from '@/report/sheet/verdicts';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import type { SectionCardProps } from './cards/SectionSummaryCard';
import { useIsUnsaved } from './findUnsaved';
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
  const isUnsaved = useIsUnsaved(job.jobSheet, section);
  const card = (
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
  if (!isUnsaved || isLocked) return card;
  return (
    <View>
      {card}
      <P role="alert" color="error" style={styles.unsaved}>
        Not saved yet. Open it and save.
      </P>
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

const { space } = theme.tokens;
const styles = StyleSheet.create({
  unsaved: { paddingHorizontal: space[3], paddingTop: space[2] },
});
