import { useMemo } from 'react';
import type { SectionProps } from '@/report/fields/fieldProps';
import { PlainFields } from '@/report/fields/SectionFields';
import { Stack } from '@/ui/kit/Stack';

export function PhotosSection({ form, section, job }: SectionProps) {
  const options = useMemo(() => ({ job }), [job]);
  return (
    <Stack spaceBetween={3}>
      <PlainFields form={form} section={section} options={options} />
    </Stack>
  );
}
