import { memo, type ComponentType } from 'react';
import { P } from '@/ui/kit/P';
import { ChoiceField } from './ChoiceField';
import { isHidden, type FieldProps } from './definition';
import { MoneyField } from './MoneyField';
import { NoApprovalText } from './NoApprovalText';
import { QuestionField } from './QuestionField';
import { StringField } from './StringField';
import { useField } from './useForm';

const kinds: Record<string, ComponentType<FieldProps>> = {
  choice: ChoiceField,
  money: MoneyField,
  'no-approval': NoApprovalText,
  question: QuestionField,
  string: StringField,
};

/** The input for a field, by its type. */
export const FieldPicker = memo(function FieldPicker(props: FieldProps) {
  const Kind = isHidden(props.field) ? HiddenField : kinds[props.field.type];
  return Kind ? <Kind {...props} /> : <P>Unknown field: {props.field.type}</P>;
});

/** Keeps its saved value on the form. */
function HiddenField({ form, field }: FieldProps) {
  useField(form, field.name);
  return null;
}
