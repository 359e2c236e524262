import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '@/ui/theme';
import { FieldArea } from './FieldArea';
import { Micro } from './Micro';
import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput';

type UnderlinedInputProps = Omit<TextInputProps, 'ref'> & {
  /** A text, such as a unit, or an element beside the input. */
  before?: ReactNode;
  after?: ReactNode;
  /** The look of the row, which carries the line. */
  row: (isFocused: boolean) => StyleProp<ViewStyle>;
};

/** A text input whose row shows by its line that the input has the focus. */
export function UnderlinedInput({
  before,
  after,
  row,
  style,
  onFocus,
  onBlur,
  ...input
}: UnderlinedInputProps) {
  const field = useRef<TextInputHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FieldArea field={field} style={[styles.row, row(isFocused)]}>
      <Adornment>{before}</Adornment>
      <TextInput
        placeholderTextColor={theme.tokens.colors.message.dark}
        {...input}
        ref={field}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, style]}
      />
      <Adornment>{after}</Adornment>
    </FieldArea>
  );
}

function Adornment({ children }: { children?: ReactNode }) {
  return typeof children === 'string' && children !== '' ? (
    <Micro color="dark">{children}</Micro>
  ) : (
    children
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  input: { flexGrow: 1, flexShrink: 1, minWidth: 0, padding: 0 },
});
