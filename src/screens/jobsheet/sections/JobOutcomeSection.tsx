import { StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { FieldPicker } from '@/report/fields/FieldPicker';
import type { SectionProps } from '@/report/fields/fieldProps';
import { RadioButtonInput } from '@/report/fields/RadioButtonInput';
import { useFields } from '@/report/fields/useForm';
import { yesOrNo } from '@/report/sheet/definition';
import {
  chooseServiceResult,
  safetyProcedures,
  type ServiceResult,
} from '@/report/sheet/jobOutcome';
import { Checkbox } from '@/ui/kit/Checkbox';
import { Field } from '@/ui/kit/Field';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';

const results: { label: string; value: ServiceResult }[] = [
  { label: 'Safe', value: 'SAFE' },
  { label: 'At risk', value: 'AT RISK' },
  { label: 'Immediately dangerous', value: 'IMMEDIATELY DANGEROUS' },
];

const texts = [
  {
    field: { name: 'problemDescription', type: 'string', title: 'Problem description' },
    options: { placeholder: 'Tap to add description', testID: 'problem-description' },
  },
  {
    field: { name: 'necessaryRemedialWork', type: 'string', title: 'Necessary remedial work' },
    options: { placeholder: 'Tap to add comment', testID: 'necessary-remedial-work' },
  },
];

// On the form all the time: what another result has cleared doesn't come back with the first one.
const names = [
  'serviceResult',
  ...Object.keys(safetyProcedures['IMMEDIATELY DANGEROUS']),
  'isThereAlternativeHeat',
];

/** Whether the boiler is safe, and what has been done about it if it isn't. */
export function JobOutcomeSection({ form }: SectionProps) {
  const values = useFields<Record<string, unknown>>(form, names);
  const result = values.serviceResult as ServiceResult | undefined;
  const ticks = Object.entries((result && safetyProcedures[result]) ?? {});
  const isNotes = useFlag('newNotesField');

  return (
    <Stack spaceBetween={3}>
      <RadioButtonInput
        title="Service result"
        value={result}
        buttons={results}
        selectedValue={result}
        onSelect={(next) => form.change(chooseServiceResult(result, next as ServiceResult))}
      />
      {texts.map(({ field, options }) => (
        <FieldPicker
          key={field.name}
          form={form}
          field={field}
          options={{ ...options, isNotes, showIcon: true, showFieldTitle: true }}
        />
      ))}
      {ticks.length > 0 && (
        <Field title="GIUSP procedure check">
          {ticks.map(([name, label]) => (
            <View key={name} style={styles.tick}>
              <Checkbox
                label={label}
                isSelected={values[name] === true}
                onPress={() => form.setValue(name, !values[name])}
              />
            </View>
          ))}
        </Field>
      )}
      {result === 'IMMEDIATELY DANGEROUS' && (
        <RadioButtonInput
          title="Does the customer have an alternative source of heat?"
          value={values.isThereAlternativeHeat as string | undefined}
          buttons={yesOrNo}
          selectedValue={values.isThereAlternativeHeat as string | undefined}
          onSelect={(answer) => form.setValue('isThereAlternativeHeat', answer)}
        />
      )}
    </Stack>
  );
}

const styles = StyleSheet.create({
  tick: { borderTopWidth: 1, borderColor: theme.tokens.colors.border.grey },
});
