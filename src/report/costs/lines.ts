import { findProblem, type Limit } from '../fields/valueRules';

/** Job sheets keep an amount as it was typed, reports as a number. */
type Amount = string | number | null;
export type LabourLine = { key?: string; name?: string | null; hours?: Amount };
export type PartLine = { key?: string; name?: string | null; cost?: Amount };

export type List<Line> = readonly Line[] | null;

/** What isn't filled in counts as 0. With a text that is no number there is no sum: NaN. */
function sum(amounts: (Amount | undefined)[] = []) {
  const total = amounts.reduce<number>((subtotal, amount) => subtotal + Number(amount ?? 0), 0);
  // 0.4 + 0.8 + 0.3 is a hair more than 1.5, and would exceed a limit of that.
  return Number(total.toFixed(8));
}

export const totalHours = (labour?: List<LabourLine>) => sum(labour?.map(({ hours }) => hours));
export const sumPartsCost = (parts?: List<PartLine>) => sum(parts?.map(({ cost }) => cost));

/** What keeps a line of the job sheet from being saved. An empty text marks the field without a word. */
export const findLabourProblems = ({ name, hours }: LabourLine, max?: Limit | null) => ({
  name: findNameProblem(name, 'Enter a description', 'Labour description'),
  hours: isEmpty(hours) ? 'ENTER HOURS' : findProblem(hours, { max }),
});

export const findPartProblems = ({ name, cost }: PartLine) => ({
  name: findNameProblem(name, 'Enter the part name', 'Part name'),
  cost: isEmpty(cost) ? 'ENTER COST' : undefined,
});

export const MAX_NAME_LENGTH = 50;

function findNameProblem(name: string | null | undefined, request: string, title: string) {
  if (isEmpty(name)) return request;
  if (name!.length <= MAX_NAME_LENGTH) return undefined;
  return `${title} must be less than ${MAX_NAME_LENGTH} characters`;
}

const isEmpty = (value?: Amount) => String(value ?? '').trim() === '';
