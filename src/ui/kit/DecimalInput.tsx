import { useState } from 'react';
import { ensureTwoDecimalPlaces, parseDecimalInput } from './decimal';
import { FieldRow, type FieldRowProps } from './FieldRow';

type DecimalInputProps = FieldRowProps & {
  /** Shown when the field is first drawn; from then on the field keeps what is typed. */
  value?: number | string;
  onValueChange?: (amount: number) => void;
};

/** A row of a form for money and other amounts with up to two decimals. */
export function DecimalInput({
  value,
  onValueChange,
  placeholder = '£ 0.00',
  ...field
}: DecimalInputProps) {
  const [text, setText] = useState(() => ensureTwoDecimalPlaces(value));
  return (
    <FieldRow
      {...field}
      value={text}
      onChangeText={(typed) => setText(parseDecimalInput(typed, onValueChange))}
      keyboardType="numeric"
      returnKeyType="done"
      autoCapitalize="none"
      maxLength={15}
      placeholder={placeholder}
      // Something to press.
      style={!text && !placeholder && { width: 100 }}
    />
  );
}
