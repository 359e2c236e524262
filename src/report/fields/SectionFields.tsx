import { Fragment, useMemo, type ComponentProps, type ReactNode } from 'react';
import { Heading3 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import type { FieldDefinition } from '../sheet/definition';
import {
  getSectionFields,
  isGroup,
  type FieldNode,
  type GroupWithFields,
} from '../sheet/fieldTree';
import { getShownFields } from '../sheet/rules';
import { FieldPicker } from './FieldPicker';
import type { FieldOptions, SectionProps } from './fieldProps';
import type { Form, FormValues } from './form';
import { useFormState } from './useForm';

type FieldStackProps<Field> = Omit<ComponentProps<typeof Stack>, 'children'> & {
  /** The answers by which fields come and go: a form's values, or what is saved of a section. */
  data: FormValues;
  fieldDefs: readonly Field[];
  renderField(field: Field): ReactNode;
};

/** The fields that apply, one under the other. */
const FieldStack = <Field extends FieldDefinition>({
  data,
  fieldDefs,
  renderField,
  ...stack
}: FieldStackProps<Field>) => (
  <Stack {...stack}>
    {getShownFields(fieldDefs, data).map((field) => (
      <Fragment key={fieldDefs.indexOf(field)}>{renderField(field)}</Fragment>
    ))}
  </Stack>
);

type Props = {
  form: Form;
  /** See `getSectionFields`. */
  fields: readonly FieldNode[];
  options?: FieldOptions;
};

/** What a section asks, in its groups. Fields and groups come and go with the answers. */
export function SectionFields({ form, fields, options }: Props) {
  const values = useFormState(form, (state) => state.values);
  return (
    <FieldStack
      data={values}
      fieldDefs={fields}
      spaceBetween={3}
      renderField={(field) => {
        if (!isGroup(field)) return <FieldPicker form={form} field={field} options={options} />;
        const isEmpty = getShownFields(field.fields, values).length === 0;
        return isEmpty ? null : <GroupField form={form} group={field} options={options} />;
      }}
    />
  );
}

type GroupProps = Omit<Props, 'fields'> & { group: GroupWithFields };

const GroupField = ({ group, ...props }: GroupProps) => (
  <Stack role="group" aria-label={group.title} spaceBetween={3} spaceBefore={3} spaceAfter={3}>
    <Heading3>{group.title}</Heading3>
    <SectionFields {...props} fields={group.fields} />
  </Stack>
);

type PlainProps = Pick<SectionProps, 'form' | 'section'> & { options: FieldOptions };

/** A section's fields that stand in no group. */
export function PlainFields({ form, section, options }: PlainProps) {
  const fields = useMemo(
    () => getSectionFields(section).filter((field) => !isGroup(field)),
    [section],
  );
  return fields.map((field) => (
    <FieldPicker key={field.name} form={form} field={field} options={options} />
  ));
}
