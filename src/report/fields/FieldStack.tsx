import { Fragment, type ComponentProps, type ReactNode } from 'react';
import { Stack } from '@/ui/kit';
import { isHidden, type FieldDefinition } from './definition';
import type { FormValues } from './form';
import { checkRequired } from './requirements';

type Props = Omit<ComponentProps<typeof Stack>, 'children'> & {
  /** The answers by which fields come and go: a form's values, or what is saved of a section. */
  data: FormValues;
  fieldDefs: readonly FieldDefinition[];
  renderField(field: FieldDefinition): ReactNode;
};

/** The fields that apply, one under the other. Hidden ones draw nothing, but always take part. */
export function FieldStack({ data, fieldDefs, renderField, ...stack }: Props) {
  const isShown = (field: FieldDefinition) =>
    isHidden(field) || !field.omitIfNotRequired || checkRequired(data, field);
  return (
    <Stack {...stack}>
      {fieldDefs.map(
        (field, index) => isShown(field) && <Fragment key={index}>{renderField(field)}</Fragment>,
      )}
    </Stack>
  );
}
