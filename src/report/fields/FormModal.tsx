import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { useToast } from '@/core/toast';
import { P } from '@/ui/kit/P';
import type { FieldDefinition, FieldOptions } from './definition';
import { FieldPicker } from './FieldPicker';
import { FieldStack } from './FieldStack';
import type { Form, FormValues } from './form';
import { FormFrame } from './FormFrame';
import { useFormState } from './useForm';

type Props = {
  title: string;
  form: Form;
  fieldDefs: readonly FieldDefinition[];
  /** "Save", with values that have passed the fields' rules. */
  onSubmit?(values: FormValues): void;
  isBusy?: boolean;
  footer?: ReactNode;
  options?: FieldOptions & { onCancel?(): void };
};

/** A modal that asks for a list of fields. */
export function FormModal({ form, fieldDefs, onSubmit, options, ...frame }: Props) {
  const { showToast } = useToast();

  function save() {
    Keyboard.dismiss();
    if (form.validate()) return onSubmit?.(form.getState().values);
    // The field may be out of sight.
    const { errors } = form.getState();
    const wrong = fieldDefs.find(({ name }) => name in errors);
    if (wrong) showToast(`${wrong.title}: ${errors[wrong.name]}`, { mode: 'error' });
  }

  return (
    <FormFrame {...frame} onSave={onSubmit && save} onCancel={options?.onCancel}>
      {fieldDefs.some(({ config }) => config?.required) && (
        <P size={1} color="dark">
          Only fields marked as (*) are mandatory
        </P>
      )}
      <Fields form={form} fieldDefs={fieldDefs} options={options} />
    </FormFrame>
  );
}

function Fields({ form, fieldDefs, options }: Pick<Props, 'form' | 'fieldDefs' | 'options'>) {
  const values = useFormState(form, (state) => state.values);
  return (
    <FieldStack
      data={values}
      fieldDefs={fieldDefs}
      renderField={(field) => <FieldPicker form={form} field={field} options={options} />}
      spaceBetween={3}
      spaceBefore={3}
    />
  );
}
