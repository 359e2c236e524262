import { useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { theme, type MessageColorKey } from '@/ui/theme';
import { FieldRow, type FieldRowProps } from './FieldRow';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';
import { useAutoFocus } from './useAutoFocus';

type InputProps = FieldRowProps &
  Pick<
    TextInputProps,
    | 'autoFocus'
    | 'multiline'
    | 'maxLength'
    | 'placeholder'
    | 'autoCapitalize'
    | 'autoCorrect'
    | 'returnKeyType'
    | 'editable'
    | 'testID'
  > & {
    value?: string;
    onValueChange?: (text: string) => void;
    /** The keyboard. */
    type?: TextInputProps['keyboardType'];
    bold?: boolean;
    semiBold?: boolean;
    iconAlignment?: 'auto' | 'flex-start' | 'center' | 'flex-end';
    stretch?: boolean;
    /** With `maxLength`. */
    showCharsLeft?: boolean;
    placeholderColor?: MessageColorKey;
    returnKeyCloseKeyboard?: boolean;
    /** The field needs attention. */
    validationStatus?: boolean;
  };

export function Input({
  label,
  value = '',
  onValueChange,
  type = 'default',
  mandatory,
  bold,
  semiBold,
  semiBoldLabel,
  icon,
  iconAlignment,
  loading,
  autoFocus,
  multiline,
  stretch,
  maxLength,
  showCharsLeft,
  placeholderColor = 'mid',
  returnKeyType = 'done',
  returnKeyCloseKeyboard,
  validationStatus,
  testID = `${label}-input`,
  ...input
}: InputProps) {
  const field = useRef<TextInputHandle>(null);
  useAutoFocus(autoFocus, field);

  return (
    <FieldRow
      field={field}
      label={label}
      mandatory={mandatory}
      semiBoldLabel={semiBoldLabel}
      needsAttention={validationStatus}
      charactersLeft={showCharsLeft && maxLength ? maxLength - value.length : undefined}
      icon={icon}
      iconAlignment={iconAlignment}
      loading={loading}
      stretch={stretch}
    >
      <TextInput
        {...input}
        {...growingText}
        ref={field}
        testID={testID}
        aria-label={label}
        value={value}
        onChangeText={onValueChange}
        keyboardType={type}
        multiline={multiline}
        maxLength={maxLength}
        placeholderTextColor={colors.message[placeholderColor]}
        returnKeyType={returnKeyType}
        // In a field of several lines the return key otherwise adds one.
        blurOnSubmit={returnKeyCloseKeyboard || undefined}
        onSubmitEditing={returnKeyCloseKeyboard ? Keyboard.dismiss : undefined}
        style={[
          fieldStyles.text,
          !multiline && fieldStyles.singleLine,
          value !== '' && semiBold && fieldStyles.semiBold,
          value !== '' && bold && fieldStyles.bold,
        ]}
      />
    </FieldRow>
  );
}

const { colors, typography } = theme.tokens;

/** Texts in forms follow the phone's font size as body texts do. */
export const growingText = { allowFontScaling: true, maxFontSizeMultiplier: 1.5 };

export const fieldStyles = StyleSheet.create({
  text: { padding: 0 },
  singleLine: { minHeight: 25 },
  semiBold: { fontWeight: typography.fontWeight.semiBold },
  bold: { fontWeight: typography.fontWeight.bold },
});
