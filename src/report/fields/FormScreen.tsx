import { StyleSheet, View } from 'react-native';
import { mainToasts } from '@/core/toast';
import { EditorScreen, type EditorScreenProps } from '@/ui/frame/EditorScreen';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import type { FieldDefinition, FieldOptions } from './definition';
import { FieldPicker } from './FieldPicker';
import { FieldStack } from './FieldStack';
import type { Form, FormValues } from './form';
import { SectionErrorBoundary } from './SectionErrorBoundary';
import { useFormState } from './useForm';

type Props<Saved> = Omit<EditorScreenProps<Saved>, 'look' | 'draft' | 'save' | 'children'> & {
  form: Form;
  fieldDefs: readonly FieldDefinition[];
  /** With values that have passed the fields' rules. */
  save(values: FormValues): Promise<Saved | undefined>;
  options?: FieldOptions;
};

/** A modal that asks for a list of fields. */
export function FormScreen<Saved>({ form, fieldDefs, save, options, ...screen }: Props<Saved>) {
  return (
    <EditorScreen
      {...screen}
      look="modal"
      draft={form}
      save={() => (passes(form, fieldDefs) ? save(form.getState().values) : undefined)}
    >
      <View style={styles.content}>
        <SectionErrorBoundary message="Something went wrong. Close the section and try again.">
          {fieldDefs.some(({ config }) => config?.required) && (
            <P size={1} color="dark">
              Only fields marked as (*) are mandatory
            </P>
          )}
          <Fields form={form} fieldDefs={fieldDefs} options={options} />
        </SectionErrorBoundary>
      </View>
    </EditorScreen>
  );
}

/** Checks every value. The first wrong one is named: its field may be out of sight. */
function passes(form: Form, fieldDefs: readonly FieldDefinition[]) {
  if (form.validate()) return true;
  const { errors } = form.getState();
  const wrong = fieldDefs.find(({ name }) => name in errors);
  if (wrong) mainToasts.showToast(`${wrong.title}: ${errors[wrong.name]}`, { mode: 'error' });
  return false;
}

function Fields({
  form,
  fieldDefs,
  options,
}: Pick<Props<never>, 'form' | 'fieldDefs' | 'options'>) {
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

const { space } = theme.tokens;
const styles = StyleSheet.create({
  content: { paddingHorizontal: space[4], paddingBottom: space[6] },
});
