import { Heading3 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import { FieldPicker } from '../fields/FieldPicker';
import type { FieldOptions } from '../fields/fieldProps';
import { FieldStack } from '../fields/FieldStack';
import type { Form } from '../fields/form';
import { useFormState } from '../fields/useForm';
import { isGroup, type GroupWithFields, type FieldNode } from '../sheet/fieldTree';
import { getShownFields } from '../sheet/rules';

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
