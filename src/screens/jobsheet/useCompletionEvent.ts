import { useEffect, useRef } from 'react';
import { trackJobSheetSectionCompleted } from '@/jobs/jobEvents';
import type { SectionState } from '@/report/sheet/verdicts';
import type { JobWithSheet } from './useJobSheetData';

/** Tells once when a section gets complete while its card is in view, and once when it is, but wrong. */
export function useCompletionEvent(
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
