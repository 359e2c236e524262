import { memo, type ComponentType } from 'react';
import { P } from '@/ui/kit/P';
import { isHidden, passOrFail, yesNoOrNA, yesOrNo } from '../sheet/definition';
import { CheckWithReadingField } from './CheckWithReadingField';
import { ChoiceField } from './ChoiceField';
import { InvoiceTotalsField } from './costs/InvoiceTotalsField';
import { LabourField } from './costs/LabourField';
import { PartsField } from './costs/PartsField';
import { RateTypeField } from './costs/RateTypeField';
import type { FieldProps } from './fieldProps';
import { NoApprovalText } from './NoApprovalText';
import { PassFailNAIcon } from './PassFailNAIcon';
import { PhotosField } from './PhotosField';
import { AnswerField } from './RadioButtonInput';
import { StringField } from './StringField';
import { TypedField } from './TypedField';
import { typedTexts } from './typedTexts';
import { useField } from './useForm';

type Kind = ComponentType<FieldProps>;

/** One shape serves several types: these are the props in which they differ. */
const shape =
  <Look extends object>(Shape: ComponentType<FieldProps & Look>, look: Look): Kind =>
  (props) => <Shape {...props} {...look} />;

const kinds: Record<string, Kind> = {
  check: shape(AnswerField, {
    answers: passOrFail,
    toHeader: (answer) => <PassFailNAIcon status={answer} />,
  }),
  question: shape(AnswerField, { answers: yesOrNo, canBeRequired: true }),
  'question-na': shape(AnswerField, { answers: yesNoOrNA }),
  'check-with-reading': CheckWithReadingField,

  number: shape(TypedField, { text: typedTexts.number }),
  money: shape(TypedField, { text: typedTexts.money }),
  reading: shape(TypedField, { text: typedTexts.reading }),
  calculated: shape(TypedField, { text: typedTexts.calculated }),
  isodate: shape(TypedField, { text: typedTexts.isodate }),
  string: StringField,

  choice: ChoiceField,
  'choice-and-freetext': shape(ChoiceField, { canType: true }),

  labour: LabourField,
  parts: PartsField,
  'rate-type': RateTypeField,
  'invoice-totals': InvoiceTotalsField,
  'no-approval': NoApprovalText,
  photos: PhotosField,
};

/** The input for a field, by its type. */
export const FieldPicker = memo(function FieldPicker(props: FieldProps) {
  const { field } = props;
  if (isHidden(field)) return <HiddenField {...props} />;
  const isIncomplete = field.type === 'check-with-reading' && !field.reading;
  const Kind = isIncomplete ? undefined : kinds[field.type];
  return Kind ? <Kind {...props} /> : <P>Unknown field: {field.type}</P>;
});

/** Keeps its saved value on the form. */
function HiddenField({ form, field }: FieldProps) {
  useField(form, field.name);
  return null;
}
