import { StyleSheet, View } from 'react-native';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import type { Form } from './form';
import { useProblem } from './useForm';

type Props = {
  form: Form;
  name: string;
  /** For texts that are right only once they are complete: shows from the first attempt to save. */
  isPatient?: boolean;
};

/** What is wrong with a field's value, under its input. */
export function FieldErrorMessage({ form, name, isPatient }: Props) {
  const message = useProblem(form, name, isPatient);
  if (!message) return null;
  return (
    <View role="alert" style={styles.message}>
      <P color="error" align="right">
        {message}
      </P>
    </View>
  );
}

const styles = StyleSheet.create({ message: { paddingBottom: theme.tokens.space[3] } });
