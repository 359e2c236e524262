import type { FieldDefinition } from '../sheet/definition';
import { isShown } from '../sheet/rules';
import type { FormValues } from './form';

/** Those on the form, by the answers so far. */
export const getShownFields = <Field extends FieldDefinition>(
  fieldDefs: readonly Field[],
  values: FormValues,
) => fieldDefs.filter((field) => isShown(field, values));
