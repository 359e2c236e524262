import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';
import type { TextInputProps } from './TextInput';
import { UnderlinedInput } from './UnderlinedInput';

type SingleLineTextInputProps = Omit<TextInputProps, 'ref' | 'multiline'> & {
  contentState?: 'valid' | 'invalid';
};

/** An underlined text field as wide as its page. */
export function SingleLineTextInput({ contentState, ...input }: SingleLineTextInputProps) {
  return (
    <UnderlinedInput
      underlineColorAndroid="transparent"
      {...input}
      row={(isFocused) => [
        styles.row,
        isFocused && styles.focus,
        contentState === 'invalid' && styles.invalid,
      ]}
    />
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    width: '100%',
    paddingTop: space[4],
    paddingBottom: space[2],
    marginBottom: space[6],
    borderBottomWidth: 1,
    borderColor: colors.border.input,
    backgroundColor: colors.background.white,
  },
  focus: { borderColor: colors.border.selected },
  invalid: { borderColor: colors.border.error },
});
