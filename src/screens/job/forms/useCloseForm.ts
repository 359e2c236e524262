import { useNavigation } from '@/core/navigation/useNavigation';
import type { Form } from '@/report/fields/form';

/** Goes back from a saved form without a question. */
export function useCloseForm(form: Form) {
  const { goBack } = useNavigation();
  return () => {
    form.markKept();
    goBack();
  };
}
