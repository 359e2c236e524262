import { ensureTwoDecimalPlaces, parseDecimalInput, withPoint } from './decimal';
import { FieldRow, type FieldRowProps } from './FieldRow';
import { useTypedText } from './useTypedText';

type DecimalInputProps = FieldRowProps & {
  value?: number | string;
  /** Without a text it is 0, too. */
  onValueChange(amount: number, typed: string): void;
};

const typing = {
  clean: parseDecimalInput,
  toValue: (cleaned: string) => ensureTwoDecimalPlaces(Number(withPoint(cleaned))),
};

/** A row of a form for money and other amounts with up to two decimals. */
export function DecimalInput({
  value,
  onValueChange,
  placeholder = '£ 0.00',
  ...field
}: DecimalInputProps) {
  const [text, type] = useTypedText(
    ensureTwoDecimalPlaces(value),
    (amount, typed) => onValueChange(Number(amount), typed),
    typing,
  );
  return (
    <FieldRow
      {...field}
      value={text}
      onChangeText={type}
      keyboardType="numeric"
      returnKeyType="done"
      autoCapitalize="none"
      // With its two decimals an amount takes no further digit: what is typed replaces it.
      selectTextOnFocus
      maxLength={15}
      placeholder={placeholder}
      // Something to press.
      style={!placeholder && { width: 100 }}
    />
  );
}
