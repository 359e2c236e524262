import { useMemo } from 'react';
import { useFlag } from '@/core/flags/flags';
import { FieldPicker } from '@/report/fields/FieldPicker';
import type { SectionProps } from '@/report/fields/fieldProps';
import { SectionFields } from '@/report/fields/SectionFields';
import { boilerChecks } from '@/report/sheet/boilerChecks';
import { getSectionFields } from '@/report/sheet/fieldTree';
import { Stack } from '@/ui/kit/Stack';
import { applianceFieldNames, ApplianceFields } from './ApplianceFields';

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

/** Which appliance it is, and then whatever the definition asks. */
export function ApplianceSection({ form, section, job }: SectionProps) {
  const fields = useMemo(() => getSectionFields(section, applianceFieldNames), [section]);
  const options = useMemo(
    () => ({ job, isNotes: true, showIcon: false, showFieldTitle: false }),
    [job],
  );
  return (
    <Stack spaceBetween={3}>
      <ApplianceFields form={form} section={section} />
      <SectionFields form={form} fields={fields} options={options} />
    </Stack>
  );
}

/** What is checked on every boiler. */
export const ChecksSection = ({ form }: SectionProps) => (
  <Stack spaceBetween={3}>
    {boilerChecks.map((field) => (
      <FieldPicker key={field.name} form={form} field={field} />
    ))}
  </Stack>
);
