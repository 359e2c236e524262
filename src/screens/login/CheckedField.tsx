import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';

type Props = {
  /** What is wrong with the field, if anything. */
  message: string | false;
  children: ReactNode;
};

/** A field of a form, with its line and what it still needs. */
export function CheckedField({ message, children }: Props) {
  return (
    <View>
      {children}
      <View style={[styles.line, message && styles.wrong]} />
      {message && (
        <P role="alert" color="error" style={styles.message}>
          {message}
        </P>
      )}
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: space[4], backgroundColor: colors.border.input },
  wrong: { backgroundColor: colors.border.error },
  message: { marginHorizontal: space[4], marginTop: space[1], fontSize: 13, lineHeight: 18 },
});
