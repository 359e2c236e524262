import { useState } from 'react';
import type { FieldDefinition } from '../sheet/definition';
import type { Form } from './form';
import { useProblem } from './useForm';

type Options = {
  /** Folds it from the start. */
  isAnswered: boolean;
  /** The value whose problems show in the card. */
  name?: string;
  isPatient?: boolean;
};

/** The card of a field that folds once it has its answer. While something is wrong with it, it stays open. */
export function useFieldCard(
  form: Form,
  { name: ownName, title, subtitle }: FieldDefinition,
  { isAnswered, name = ownName, isPatient }: Options,
) {
  const [isFolded, setIsFolded] = useState(isAnswered);
  const problem = useProblem(form, name, isPatient);
  return {
    card: {
      title,
      subtitle: subtitle ?? undefined,
      collapsed: isFolded && !problem,
      onPressHeader: () => setIsFolded(!isFolded),
    },
    fold: () => setIsFolded(true),
  };
}
