import { useNavigation } from '@/core/navigation/useNavigation';
import type { Form } from '@/report/fields/form';

/** Goes back from a saved form without a question, unless the engineer has left it already. */
export function useCloseForm(form: Form) {
  const { rawNavigation, goBack } = useNavigation();
  return () => {
    form.markKept();
    if (rawNavigation.isFocused()) goBack();
  };
}
