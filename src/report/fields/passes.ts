import { mainToasts } from '@/core/toast';
import type { FieldDefinition } from '../sheet/definition';
import { getFieldName, type Form } from './form';
import { INVALID } from './valueRules';

/** Before saving: checks every value. The first wrong one is named: its field may be out of sight. */
export function passes(form: Form, fieldDefs: readonly FieldDefinition[]) {
  if (form.validate()) return true;
  const problems = Object.entries(form.getState().errors);
  const findProblem = ({ name, reading }: FieldDefinition) =>
    problems.find(([at]) => getFieldName(at) === name || at === reading?.name);

  const field = fieldDefs.find(findProblem);
  const [, message] = (field && findProblem(field)) ?? problems[0];
  const title = field?.title ? field.title + (field.title.endsWith('?') ? ' ' : ': ') : '';
  mainToasts.showToast(title + (message || INVALID), { mode: 'error' });
  return false;
}
