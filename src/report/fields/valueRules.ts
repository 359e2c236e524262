export type Limit = number | { value: number; message?: string };

export type ValueRules = {
  required?: boolean;
  pattern?: { value: RegExp; message: string };
  min?: Limit | null;
  max?: Limit | null;
};

/** For what is wrong where nobody has said how to put it. */
export const INVALID = 'This field value is invalid';

/** For a text. A pattern is searched for, as its writers know: it says itself where it begins and ends. */
export function toTextRules({ required, regex }: { required?: boolean; regex?: string }) {
  const value = regex ? toRegExp(regex) : undefined;
  return { required, pattern: value && { value, message: INVALID } };
}

/** A pattern that can't be read stands in nobody's way. */
function toRegExp(regex: string) {
  try {
    return new RegExp(regex);
  } catch {
    return undefined;
  }
}

/** What is wrong with a value; the message of a limit may be empty. Only `required` minds an empty value. */
export function findProblem(value: unknown, { required, pattern, min, max }: ValueRules) {
  const text = String(value ?? '').trim();
  if (!text) return required ? 'This field is required' : undefined;
  if (max != null && Number(text) > valueOf(max)) return messageOf(max);
  if (min != null && Number(text) < valueOf(min)) return messageOf(min);
  return pattern && !pattern.value.test(text) ? pattern.message : undefined;
}

const valueOf = (limit: Limit) => (typeof limit === 'number' ? limit : limit.value);
const messageOf = (limit: Limit) => (typeof limit === 'number' ? '' : (limit.message ?? ''));

/** More digits may yet bring it up to its limit. */
export const isBelow = (value: string, min?: Limit | null) =>
  Boolean(value && min != null && Number(value) < valueOf(min));

/** Strictly between the two. */
export const isWithin = (value: number, min: Limit, max: Limit) =>
  value > valueOf(min) && value < valueOf(max);
