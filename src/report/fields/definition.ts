import type { TextInputProps } from 'react-native';
import type { Form } from './form';
import type { Limit } from './valueRules';

type Option = { label: string; value: string };

/**
 * A field as a job sheet's definition describes it. The app's own job forms are lists of these, too.
 * Several may share a name: each is one way to ask for the same value.
 */
export type FieldDefinition = {
  /** "Field" for those whose `requires` count; what else a definition lists always shows. */
  __typename?: string;
  name: string;
  type: string;
  title: string;
  subtitle?: string | null;
  /** When the field applies, by the answers to others. */
  requires?: readonly Requirement[] | null;
  /** Leaves the form while it doesn't apply. */
  omitIfNotRequired?: boolean | null;
  config?: {
    hidden?: boolean;
    required?: boolean;
    options?: readonly (string | Option)[];
    min?: Limit;
    max?: Limit;
    regex?: string;
    autoCapitalize?: TextInputProps['autoCapitalize'];
    keyboard?: TextInputProps['keyboardType'];
    multiline?: boolean;
  } | null;
};

export type Requirement = { rule: string; args: { field: string; values?: readonly string[] } };

export const isHidden = ({ type, config }: FieldDefinition) =>
  type === 'hidden' || config?.hidden === true;

/** A choice may be given as its text alone. */
export const getFieldOptions = (field?: FieldDefinition): Option[] =>
  (field?.config?.options ?? []).map((option) =>
    typeof option === 'string' ? { label: option, value: option } : option,
  );

/** What every kind of field gets. */
export type FieldProps = { form: Form; field: FieldDefinition; options?: FieldOptions };

/** What the screen around the form has to say about some of its fields. */
export type FieldOptions = {
  /** The engineer has read why the costs can't be approved. */
  onAccept?(): void;
};
