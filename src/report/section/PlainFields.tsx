import { useMemo } from 'react';
import { FieldPicker } from '../fields/FieldPicker';
import type { FieldOptions } from '../fields/fieldProps';
import { getSectionFields, isGroup } from '../sheet/fieldTree';
import type { SectionProps } from './SectionProps';

type Props = Pick<SectionProps, 'form' | 'section'> & { options: FieldOptions };

/** A section's fields that stand in no group. */
export function PlainFields({ form, section, options }: Props) {
  const fields = useMemo(
    () => getSectionFields(section).filter((field) => !isGroup(field)),
    [section],
  );
  return fields.map((field) => (
    <FieldPicker key={field.name} form={form} field={field} options={options} />
  ));
}
