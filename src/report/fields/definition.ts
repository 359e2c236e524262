import type { FieldDefinition } from '../sheet/definition';
import type { Form } from './form';

export { getFieldOptions, isHidden } from '../sheet/definition';
export type { FieldDefinition, Rule as Requirement } from '../sheet/definition';

/** What every kind of field gets. */
export type FieldProps = { form: Form; field: FieldDefinition; options?: FieldOptions };

/** What the screen around the form has to say about some of its fields. */
export type FieldOptions = {
  /** The engineer has read why the costs can't be approved. */
  onAccept?(): void;
};
