import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/ui/theme';
import type { TextInputProps } from './TextInput';
import { UnderlinedInput } from './UnderlinedInput';

type TextFieldInputProps = Omit<TextInputProps, 'ref' | 'maxLength' | 'onFocus'> & {
  /** In place of the underline. */
  containerStyle?: StyleProp<ViewStyle>;
  /** In place of the coloured line of a field that has the focus. */
  focusStyle?: StyleProp<ViewStyle>;
  before?: ReactNode;
  /** Such as the unit of a reading. */
  after?: ReactNode;
  /** Shows while the field has the focus. */
  error?: boolean;
};

/** An underlined text field; one of several lines is a grey box. */
export function TextFieldInput({
  containerStyle = styles.underline,
  focusStyle,
  error,
  ...input
}: TextFieldInputProps) {
  const { multiline } = input;
  const line = multiline ? styles.boxFocus : error ? styles.errorLine : styles.selectedLine;

  return (
    <UnderlinedInput
      clearButtonMode="while-editing"
      {...input}
      maxLength={1000}
      hitSlop={8}
      row={(isFocused) => [
        containerStyle,
        multiline && styles.box,
        isFocused && (focusStyle ?? line),
      ]}
    />
  );
}

const { space, colors, borderRadius } = theme.tokens;
const { border, background } = colors;
const styles = StyleSheet.create({
  underline: {
    paddingTop: space[3],
    paddingBottom: space[2],
    marginBottom: space[4],
    borderBottomWidth: 1,
    borderColor: background.black,
  },
  selectedLine: { borderBottomColor: border.selected },
  errorLine: { borderBottomColor: border.error },
  box: {
    minHeight: 64,
    paddingTop: space[2],
    paddingBottom: space[2],
    paddingHorizontal: space[2],
    borderWidth: 1,
    borderColor: border.grey,
    borderRadius: borderRadius.medium,
    backgroundColor: background.lightest,
  },
  boxFocus: { borderColor: border.selected },
});
