import { useMemo } from 'react';
import { ApplianceFields, applianceFieldNames } from '@/report/section/ApplianceFields';
import { SectionFields } from '@/report/section/SectionFields';
import type { SectionProps } from '@/report/section/SectionProps';
import { getSectionFields } from '@/report/sheet/fieldTree';
import { Stack } from '@/ui/kit/Stack';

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
