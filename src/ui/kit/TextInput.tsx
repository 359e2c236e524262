import { useState, type ComponentRef, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type TextStyle,
} from 'react-native';
import { createTypographyStyle, theme, type MessageColorKey } from '@/ui/theme';
import { messageColorStyles } from './colorStyles';

/** What a screen can focus and blur. */
export type TextInputHandle = ComponentRef<typeof PlatformTextInput>;

export type TextInputProps = PlatformTextInputProps & {
  ref?: Ref<TextInputHandle>;
  size?: keyof typeof textStyles;
  color?: MessageColorKey;
  /** For email addresses: there may be several, with blanks between them. */
  multiple?: boolean;
};

/**
 * Under every text field of the app. Which one to take: a labelled row of a form is `Input`, for amounts
 * `DecimalInput`, for a long note `NotesField`; inside a question's card it is `TextFieldInput`, on a page
 * that asks for one thing `SingleLineTextInput`, above a list `SearchBar`.
 */
export function TextInput({
  size = 'normal',
  color = 'black',
  multiple = false,
  selectTextOnFocus,
  onChangeText,
  onFocus,
  onBlur,
  style,
  ...input
}: TextInputProps) {
  const [isSelected, setIsSelected] = useState(false);
  const clean = multiple ? withoutMarks : cleaners[input.keyboardType ?? ''];
  return (
    <PlatformTextInput
      allowFontScaling={false}
      {...input}
      // Once: Android does it again when the field changes its size, and the second key would replace the first.
      selectTextOnFocus={selectTextOnFocus && !isSelected}
      onFocus={(event) => {
        setIsSelected(Boolean(selectTextOnFocus));
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsSelected(false);
        onBlur?.(event);
      }}
      onChangeText={clean ? (text) => onChangeText?.(clean(text)) : onChangeText}
      style={[
        browserField,
        textStyles[size],
        messageColorStyles[color],
        input.multiline && styles.multiline,
        style,
      ]}
    />
  );
}

/** iPhones copy a phone number with marks that nobody sees: nobody would know why it is refused. */
const withoutMarks = (text: string) => text.replace(/\p{Cf}/gu, '');

const cleaners: Partial<Record<string, (text: string) => string>> = {
  'phone-pad': withoutMarks,
  // A phone's keyboard puts a blank behind the address that it suggests. Browsers take it away by themselves.
  'email-address': (text) => withoutMarks(text).trim(),
};

const textStyles = StyleSheet.create({
  normal: createTypographyStyle(theme.tokens, theme.text.p),
  strong: createTypographyStyle(theme.tokens, { ...theme.text.p, ...theme.text.strong }),
  micro: createTypographyStyle(theme.tokens, theme.micro),
});

// Android would centre them.
const styles = StyleSheet.create({ multiline: { verticalAlign: 'top' } });

// As on a phone: the caret shows the focus, and a text of several lines makes its field grow.
const browserField =
  Platform.OS === 'web' &&
  ({ outlineStyle: 'none', fieldSizing: 'content' } as unknown as TextStyle);
