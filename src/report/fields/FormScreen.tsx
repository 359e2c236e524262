import { StyleSheet, View } from 'react-native';
import { EditorScreen, type EditorScreenProps } from '@/ui/frame/EditorScreen';
import { Margin } from '@/ui/kit/layout';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import type { FieldDefinition } from '../sheet/definition';
import type { FieldOptions } from './fieldProps';
import type { Form, FormValues } from './form';
import { SectionErrorBoundary } from './SectionErrorBoundary';
import { SectionFields } from './SectionFields';
import { passes } from './useForm';

type Props<Saved> = Omit<EditorScreenProps<Saved>, 'look' | 'save' | 'children'> & {
  form: Form;
  fieldDefs: readonly FieldDefinition[];
  /** With values that have passed the fields' rules. */
  save(values: FormValues): Promise<Saved | undefined>;
  options?: FieldOptions;
};

/** A modal that asks for a list of fields. */
export function FormScreen<Saved>({
  form,
  draft = form,
  fieldDefs,
  save,
  options,
  ...screen
}: Props<Saved>) {
  return (
    <EditorScreen
      {...screen}
      look="modal"
      draft={draft}
      save={() => (passes(form, fieldDefs) ? save(form.getState().values) : undefined)}
    >
      <View style={styles.content}>
        <SectionErrorBoundary message="Something went wrong. Close the section and try again.">
          {fieldDefs.some(({ config }) => config?.required) && (
            <P size={1} color="dark">
              Only fields marked as (*) are mandatory
            </P>
          )}
          <Margin top={3}>
            <SectionFields form={form} fields={fieldDefs} options={options} />
          </Margin>
        </SectionErrorBoundary>
      </View>
    </EditorScreen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  content: { paddingHorizontal: space[3], paddingBottom: space[6] },
});
