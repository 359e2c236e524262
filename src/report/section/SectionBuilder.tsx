import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { FieldRenderer } from '../fields/FieldRenderer';
import type { Form } from '../fields/form';
import { useFormState } from '../fields/useForm';
import type { SectionDefinition } from '../sheet/definition';
import { getSectionFields, isGroup, type FieldNode } from '../sheet/fieldTree';
import {
  getOnePageFields,
  applyRules,
  isFieldRequired,
  isFieldValid,
  readOnePageSection,
} from '../sheet/onePageSection';

type Props = { form: Form; section: SectionDefinition };

const marked = { needsAttention: true };

/** What a section of a report asks: a row for each field, below the headings of its groups. */
export function SectionBuilder({ form, section }: Props) {
  const values = useFormState(form, (state) => state.values);
  const fields = useMemo(() => getSectionFields({ fields: getOnePageFields(section) }), [section]);

  const { shown, answers } = applyRules(section, values);
  const names = new Set(shown.map(({ name }) => name));
  const isStarted = readOnePageSection(section, values).hasValues;

  const draw = (field: FieldNode) => {
    if (!names.has(field.name)) return null;
    if (!isGroup(field)) {
      const needsAttention =
        isStarted && isFieldRequired(field, section) && !isFieldValid(field, section, answers);
      return (
        <FieldRenderer
          key={field.name}
          form={form}
          field={field}
          options={needsAttention ? marked : undefined}
        />
      );
    }
    return field.type === 'sub-group' ? (
      <Stack
        key={field.name}
        dividers
        role="group"
        aria-label={field.title}
        testID={`${field.name}-subgroup`}
        style={styles.subGroup}
      >
        <View style={styles.subTitle}>
          <P color="dark">{field.title}</P>
        </View>
        {field.fields.map(draw)}
      </Stack>
    ) : (
      <View
        key={field.name}
        role="group"
        aria-label={field.title}
        testID={`${field.name}-group`}
        style={styles.group}
      >
        <Heading3 bold style={styles.title}>
          {field.title}
        </Heading3>
        <Stack dividers>{field.fields.map(draw)}</Stack>
      </View>
    );
  };
  return <Stack dividers={!fields.some(isGroup)}>{fields.map(draw)}</Stack>;
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  group: { marginBottom: space[4] },
  title: { paddingHorizontal: space[4], paddingTop: space[4], paddingBottom: space[2] },
  subGroup: { backgroundColor: colors.background.white },
  subTitle: { paddingHorizontal: space[4], paddingTop: space[4], paddingBottom: space[2] },
});
