import type { Form } from '../fields/form';
import { useFields } from '../fields/useForm';
import { chooseOnJobSheet, getBoilerLookups, type BoilerAnswers } from './levels';
import { useBoilers } from './useBoilers';

type Answers = BoilerAnswers & { isOtherManufacturer?: boolean };

/** What a job sheet's form knows of a boiler, what can be chosen next, and what a choice does. */
export function useBoilerAnswers(form: Form, names: readonly (keyof Answers)[]) {
  const catalogue = useBoilers();
  const answers = useFields<Answers>(form, names);
  const lookups = getBoilerLookups(catalogue, answers);
  const choose = (choice: BoilerAnswers) =>
    form.change(chooseOnJobSheet(catalogue, answers, choice));
  return { answers, lookups, choose };
}
