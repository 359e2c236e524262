import { useMemo } from 'react';
import { useFlag } from '@/core/flags/flags';
import { SectionFields } from '@/report/section/SectionFields';
import type { SectionProps } from '@/report/section/SectionProps';
import { getSectionFields } from '@/report/sheet/fieldTree';

/** Sections in which the engineer may have much to tell. */
const withNotes = ['fault', 'system-information', 'job-outcome', 'responsible-person'];

/** Whatever the definition asks. */
export function DataCaptureSection({ form, section, job }: SectionProps) {
  const hasNotes = useFlag('newNotesField') && withNotes.includes(section.name);
  const fields = useMemo(() => getSectionFields(section), [section]);
  const options = useMemo(
    () => ({ job, isNotes: hasNotes, showIcon: true, showFieldTitle: true }),
    [job, hasNotes],
  );
  return <SectionFields form={form} fields={fields} options={options} />;
}
