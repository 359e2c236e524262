import { Field } from '@/ui/kit/Field';
import { Inline } from '@/ui/kit/Inline';
import { Micro } from '@/ui/kit/Micro';
import { RadioGroup } from '@/ui/kit/Radio';
import { TextFieldInput } from '@/ui/kit/TextFieldInput';
import { useTypedText } from '@/ui/kit/useTypedText';
import { passOrFail } from '../sheet/definition';
import { FieldErrorMessage } from './FieldErrorMessage';
import type { FieldProps } from './fieldProps';
import { PassFailNAIcon } from './PassFailNAIcon';
import { decimalPattern, typedTexts } from './typedTexts';
import { useField, useFieldCard } from './useForm';

const pattern = { value: decimalPattern, message: 'The reading needs to be a valid number' };

/** Whether a check passed, and what was measured. It folds once it has both. */
export function CheckWithReadingField({ form, field }: FieldProps) {
  const { name, unit } = field.reading!;
  const { min, max } = field.config ?? {};
  const [status, setStatus] = useField(form, field.name);
  const [reading = '', setReading] = useField(form, name, { pattern, min, max });
  const [shown, type] = useTypedText(reading, setReading, typedTexts.reading);

  const isComplete = (answer = status) => Boolean(answer && (reading || answer === 'N/A'));
  const { card, fold } = useFieldCard(form, field, { isAnswered: isComplete(), name });

  return (
    <Field
      {...card}
      disabled={!status}
      collapsed={card.collapsed && Boolean(status)}
      testID={`${field.title}-section`}
      value={
        <Inline align="center" spaceBetween={1}>
          {reading !== '' && <Micro color="dark">{`${reading} ${unit}`}</Micro>}
          <PassFailNAIcon status={status} />
        </Inline>
      }
    >
      <TextFieldInput
        testID="tap-to-add-reading-text-field"
        aria-label={`${field.title}: reading`}
        placeholder="Tap to add reading"
        value={shown}
        onChangeText={type}
        after={unit}
        keyboardType="decimal-pad"
        selectTextOnFocus
        returnKeyType="done"
        onSubmitEditing={() => isComplete() && fold()}
      />
      <FieldErrorMessage form={form} name={name} />
      <RadioGroup
        label={field.title}
        options={passOrFail}
        selectedValue={status}
        onSelect={(answer) => {
          setStatus(answer);
          if (isComplete(answer)) fold();
        }}
      />
    </Field>
  );
}
