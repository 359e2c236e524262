import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '@/ui/kit/Checkbox';
import { Field } from '@/ui/kit/Field';
import { theme } from '@/ui/theme';
import { toRateText } from '../../costs/costs';
import type { LabourItem } from '../../costs/items';
import { findRateTypeProblem, toggleOutOfHours } from '../../costs/rateCard';
import { useFormRates } from '../../costs/useRateCard';
import { FieldErrorMessage } from '../FieldErrorMessage';
import type { FieldProps } from '../fieldProps';
import type { FieldRules } from '../form';
import { useField } from '../useForm';

const rules: FieldRules = {
  check: (rateType, { labour }) => findRateTypeProblem(rateType, labour as LabourItem[]),
};

/** At what rate the job is paid, and whether it was done out of hours. */
export function RateTypeField({ form, field, options }: FieldProps) {
  const card = useFormRates(form, options);
  const [rateType, setRateType] = useField(form, field.name, rules);
  const isOutOfHours = rateType === 'ooh';
  // A slip can be taken back, also where the partner has given the job its normal rate since.
  const [wasOutOfHours, setWasOutOfHours] = useState(isOutOfHours);
  if (isOutOfHours && !wasOutOfHours) setWasOutOfHours(true);
  const isOffered = card?.offersOutOfHours || (wasOutOfHours && rateType === 'normal');
  return (
    <Field
      title={field.title}
      subtitle={field.subtitle ?? undefined}
      value={toRateText(card)}
      icon={field.title === 'Labour rate' ? 'roundLock' : undefined}
    >
      {isOffered && (
        <View style={styles.option}>
          <Checkbox
            label="Job completed out of hours"
            isSelected={isOutOfHours}
            onPress={() => setRateType(toggleOutOfHours(rateType))}
          />
        </View>
      )}
      <FieldErrorMessage form={form} name={field.name} />
    </Field>
  );
}

const styles = StyleSheet.create({
  option: { borderTopWidth: 1, borderColor: theme.tokens.colors.border.grey },
});
