import { FieldPicker } from '@/report/fields/FieldPicker';
import type { SectionProps } from '@/report/section/SectionProps';
import { boilerChecks } from '@/report/sheet/boilerChecks';
import { Stack } from '@/ui/kit/Stack';

/** What is checked on every boiler. */
export const ChecksSection = ({ form }: SectionProps) => (
  <Stack spaceBetween={3}>
    {boilerChecks.map((field) => (
      <FieldPicker key={field.name} form={form} field={field} />
    ))}
  </Stack>
);
