import { Fragment, type ComponentProps, type ReactNode } from 'react';
import { Stack } from '@/ui/kit/Stack';
import type { FieldDefinition } from '../sheet/definition';
import { getShownFields } from '../sheet/rules';
import type { FormValues } from './form';

type Props<Field> = Omit<ComponentProps<typeof Stack>, 'children'> & {
  /** The answers by which fields come and go: a form's values, or what is saved of a section. */
  data: FormValues;
  fieldDefs: readonly Field[];
  renderField(field: Field): ReactNode;
};

/** The fields that apply, one under the other. */
export const FieldStack = <Field extends FieldDefinition>({
  data,
  fieldDefs,
  renderField,
  ...stack
}: Props<Field>) => (
  <Stack {...stack}>
    {getShownFields(fieldDefs, data).map((field) => (
      <Fragment key={fieldDefs.indexOf(field)}>{renderField(field)}</Fragment>
    ))}
  </Stack>
);
