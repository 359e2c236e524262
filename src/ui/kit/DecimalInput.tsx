import { useRef, useState } from 'react';
import { theme, type MessageColorKey } from '@/ui/theme';
import { ensureTwoDecimalPlaces, parseDecimalInput } from './decimal';
import { FieldRow, type FieldRowProps } from './FieldRow';
import { fieldStyles, growingText } from './Input';
import { TextInput, type TextInputHandle } from './TextInput';
import { useAutoFocus } from './useAutoFocus';

type DecimalInputProps = FieldRowProps & {
  /** Shown when the field is first drawn; from then on the field keeps what is typed. */
  value?: number | string;
  onValueChange?: (amount: number) => void;
  bold?: boolean;
  semiBold?: boolean;
  autoFocus?: boolean;
  placeholder?: string;
  placeholderColor?: MessageColorKey;
  testID?: string;
};

/** A row for money and other amounts with up to two decimals. */
export function DecimalInput({
  value,
  onValueChange,
  bold,
  semiBold,
  autoFocus,
  placeholder = '£ 0.00',
  placeholderColor = 'mid',
  testID,
  ...row
}: DecimalInputProps) {
  const [text, setText] = useState(() => ensureTwoDecimalPlaces(value));
  const field = useRef<TextInputHandle>(null);
  useAutoFocus(autoFocus, field);

  return (
    <FieldRow {...row} field={field}>
      <TextInput
        {...growingText}
        ref={field}
        testID={testID}
        aria-label={row.label}
        value={text}
        onChangeText={(typed) => setText(parseDecimalInput(typed, onValueChange))}
        keyboardType="numeric"
        returnKeyType="done"
        autoCapitalize="none"
        maxLength={15}
        placeholder={placeholder}
        placeholderTextColor={theme.tokens.colors.message[placeholderColor]}
        style={[
          fieldStyles.text,
          fieldStyles.singleLine,
          semiBold && fieldStyles.semiBold,
          bold && fieldStyles.bold,
          // Something to press.
          !text && !placeholder && { width: 100 },
        ]}
      />
    </FieldRow>
  );
}
