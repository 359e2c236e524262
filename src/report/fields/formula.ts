import type { Formula } from '../sheet/definition';
import type { FormValues } from './form';

/** The names of the values that a formula reads. */
export const getInputs = ({ operation, args }: Formula): string[] => {
  if (operation === 'divide') return [args.numerator, args.denominator];
  return operation === 'multiply' ? [args.field] : [];
};

/** With four decimals; nothing while a value is missing, and where there is no result. */
export function calculate(formula: Formula, values: FormValues) {
  const inputs = getInputs(formula).map((name) => values[name]);
  if (inputs.length === 0 || inputs.some((value) => value == null)) return undefined;
  const [first, second] = inputs.map(Number);
  const result =
    formula.operation === 'divide' ? first / second : first * Number(formula.args.multiplier);
  return Number.isFinite(result) ? result.toFixed(4) : undefined;
}

/** On one-page sheets, which divide and never multiply: the result, or what it takes to have one. */
export function divide(formula: Formula | undefined, values: FormValues) {
  if (!formula || formula.operation === 'multiply') return {};
  const { numerator, denominator } = formula.args;
  if (values[denominator] != null && Number(values[denominator]) === 0) {
    return { problem: 'Invalid denominator' };
  }
  const value = values[numerator] === '' ? undefined : calculate(formula, values);
  return value === undefined ? { problem: 'Both inputs need to be numbers' } : { value };
}
