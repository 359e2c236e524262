import { Keyboard, type ViewStyle } from 'react-native';
import { FieldRow, type FieldRowProps } from './FieldRow';
import type { TextInputProps } from './TextInput';

type InputProps = FieldRowProps &
  Pick<
    TextInputProps,
    | 'aria-label'
    | 'multiline'
    | 'multiple'
    | 'maxLength'
    | 'autoCapitalize'
    | 'autoCorrect'
    | 'returnKeyType'
    | 'editable'
    | 'selectTextOnFocus'
    | 'onBlur'
  > & {
    value?: string;
    onValueChange?: (text: string) => void;
    /** The keyboard. */
    type?: TextInputProps['keyboardType'];
    iconAlignment?: ViewStyle['alignSelf'];
    /** With false the row's text is only as wide as it needs. */
    stretch?: boolean;
    /** With `maxLength`. */
    showCharsLeft?: boolean;
    returnKeyCloseKeyboard?: boolean;
    /** The field needs attention. */
    validationStatus?: boolean;
  };

/** A row of a form for text. */
export function Input({
  label,
  testID = label && `${label}-input`,
  value = '',
  onValueChange,
  type = 'default',
  bold,
  semiBold,
  maxLength,
  showCharsLeft,
  returnKeyType = 'done',
  returnKeyCloseKeyboard,
  validationStatus,
  ...field
}: InputProps) {
  const isFilled = value !== '';

  return (
    <FieldRow
      {...field}
      label={label}
      testID={testID}
      value={value}
      onChangeText={onValueChange}
      keyboardType={type}
      bold={bold && isFilled}
      semiBold={semiBold && isFilled}
      needsAttention={validationStatus}
      maxLength={maxLength}
      charactersLeft={showCharsLeft && maxLength ? maxLength - value.length : undefined}
      returnKeyType={returnKeyType}
      // In a field of several lines the return key otherwise adds one.
      blurOnSubmit={returnKeyCloseKeyboard || undefined}
      onSubmitEditing={returnKeyCloseKeyboard ? Keyboard.dismiss : undefined}
    />
  );
}
