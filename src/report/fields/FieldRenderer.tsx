import { memo, type ComponentType } from 'react';
import { useEffectOnce } from '@/core/react/hooks';
import { errorReporter } from '@/device/errorReporter';
import { ChoiceDropdown } from '@/ui/kit/ChoiceDropdown';
import { withPoint } from '@/ui/kit/decimal';
import { Input } from '@/ui/kit/Input';
import { Notification } from '@/ui/kit/Notification';
import { useTypedText } from '@/ui/kit/useTypedText';
import {
  getFieldOptions,
  passOrFail,
  yesNoOrNA,
  yesOrNo,
  type FieldDefinition,
} from '../sheet/definition';
import type { FieldProps } from './fieldProps';
import { divide } from './formula';
import { LookupInput } from './lookups/LookupInput';
import { ManufacturerInput, ModelInput, ModelVariantInput } from './rows/BoilerRows';
import { PhotoInput } from './rows/PhotoInput';
import { SignatureInput } from './rows/SignatureInput';
import { useField, useFormState } from './useForm';

const toTestID = ({ name }: FieldDefinition) => `${name}-record-input`;

/** A text, or what else is typed. */
function TextRow({ form, field, options }: FieldProps) {
  const [value = '', setValue] = useField<string>(form, field.name);
  const isReading = field.type === 'reading';
  // Some phones' number pads have a comma alone.
  const [text, setText] = useTypedText(value, setValue, isReading ? { toValue: withPoint } : {});
  const { multiline, icon, maxLength, showCharsLeft } = field.config ?? {};
  return (
    <Input
      label={field.title}
      value={text}
      onValueChange={setText}
      type={isReading ? 'decimal-pad' : undefined}
      multiline={multiline}
      icon={icon}
      maxLength={maxLength}
      showCharsLeft={showCharsLeft}
      returnKeyCloseKeyboard
      validationStatus={options?.needsAttention}
      testID={toTestID(field)}
    />
  );
}

const choiceOf = (toOptions: (field: FieldDefinition) => ReturnType<typeof getFieldOptions>) =>
  function ChoiceRow({ form, field, options }: FieldProps) {
    const [value, setValue] = useField(form, field.name);
    return (
      <ChoiceDropdown
        label={field.title}
        options={toOptions(field)}
        value={value}
        onValueChange={setValue}
        validationStatus={options?.needsAttention}
        testID={toTestID(field)}
      />
    );
  };

function TypedChoiceRow({ form, field, options }: FieldProps) {
  const [selected, setSelected] = useField(form, field.name);
  const choices = getFieldOptions(field);
  return (
    <LookupInput
      form={form}
      name={field.name}
      title={field.title}
      lookup={{ options: choices, suggestions: choices, selected }}
      onSelect={setSelected}
      canAddCustomOption
      validationStatus={options?.needsAttention}
      testID={toTestID(field)}
    />
  );
}

function CalculatedRow({ form, field }: FieldProps) {
  const values = useFormState(form, (state) => state.values);
  const { value, problem } = divide(field.config?.formula, values);
  return (
    <Input label={field.title} value={value ?? problem} editable={false} testID={toTestID(field)} />
  );
}

const WarningRow = ({ field }: FieldProps) => (
  <Notification variant="warning">{field.title}</Notification>
);

/** A newer definition may ask for what this version of the app can't: its saved answer stays. */
function UnknownRow({ field }: FieldProps) {
  useEffectOnce(() =>
    errorReporter.captureMessage(`Unsupported field in FieldRenderer: ${field.type}`),
  );
  return null;
}

const rows: Record<string, ComponentType<FieldProps>> = {
  string: TextRow,
  reading: TextRow,
  choice: choiceOf(getFieldOptions),
  'choice-with-custom': TypedChoiceRow,
  question: choiceOf(() => yesOrNo),
  'question-na': choiceOf(() => yesNoOrNA),
  check: choiceOf(() => passOrFail),
  calculated: CalculatedRow,
  manufacturer: ManufacturerInput,
  model: ModelInput,
  'model-variant': ModelVariantInput,
  photos: PhotoInput,
  signature: SignatureInput,
  warning: WarningRow,
  uuid: () => null,
};

/** The input for a field on a one-page sheet, by its type: a plain row, where a sectioned one has a card. */
export const FieldRenderer = memo(function FieldRenderer(props: FieldProps) {
  const Row = rows[props.field.type] ?? UnknownRow;
  return <Row {...props} />;
});
