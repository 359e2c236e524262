import { useMemo } from 'react';
import { Stack } from '@/ui/kit/Stack';
import type { SectionProps } from '../fields/fieldProps';
import { PlainFields } from './SectionFields';

export function PhotosSection({ form, section, job }: SectionProps) {
  const options = useMemo(() => ({ job }), [job]);
  return (
    <Stack spaceBetween={3}>
      <PlainFields form={form} section={section} options={options} />
    </Stack>
  );
}
