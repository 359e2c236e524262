import { findProblem, type Limit } from '../fields/valueRules';

/** Sectioned sheets keep an amount as it was typed, one-page sheets as a number. */
type Amount = string | number | null;
export type LabourItem = { key?: string; name?: string | null; hours?: Amount };
export type PartItem = { key?: string; name?: string | null; cost?: Amount };

export type List<Item> = readonly Item[] | null;

/** What isn't filled in counts as 0. With a text that is no number there is no sum: NaN. */
function sum(amounts: (Amount | undefined)[] = []) {
  const total = amounts.reduce<number>((subtotal, amount) => subtotal + Number(amount ?? 0), 0);
  // 0.4 + 0.8 + 0.3 is a hair more than 1.5, and would exceed a limit of that.
  return Number(total.toFixed(8));
}

export const totalHours = (labour?: List<LabourItem>) => sum(labour?.map(({ hours }) => hours));
export const sumPartsCost = (parts?: List<PartItem>) => sum(parts?.map(({ cost }) => cost));

/** What keeps an item of the job sheet from being saved. An empty text marks the field without a word. */
export const findLabourProblems = ({ name, hours }: LabourItem, max?: Limit | null) => ({
  name: findNameProblem(name, 'Enter a description', 'Labour description'),
  hours: isEmpty(hours) ? 'ENTER HOURS' : findProblem(hours, { max }),
});

export const findPartProblems = ({ name, cost }: PartItem) => ({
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

type Keyed<Item> = Item & { key: string };

/** A saved list, ready to be edited. Amounts are numbers then; one of 0 was never filled in. */
export const readLabour = (saved: unknown, newKey: () => string): Keyed<LabourItem>[] =>
  readItems<LabourItem>(saved, newKey).map((item) => ({ ...item, hours: toNumber(item.hours) }));

export const readParts = (saved: unknown, newKey: () => string): Keyed<PartItem>[] =>
  readItems<PartItem>(saved, newKey).map((item) => ({ ...item, cost: toNumber(item.cost) }));

function readItems<Item extends { key?: string }>(saved: unknown, newKey: () => string) {
  const items: Item[] = Array.isArray(saved) ? saved : [];
  const keyed = items.map((item) => ({ ...item, key: item.key || newKey() }));
  return keyed.filter(({ key }, at) => keyed.findIndex((item) => item.key === key) === at);
}

const toNumber = (amount: LabourItem['hours']) => Number(amount) || null;

/** In its old place, or at the end. */
export const putItem = <Item extends { key: string }>(items: readonly Item[], item: Item) =>
  items.some(({ key }) => key === item.key)
    ? items.map((old) => (old.key === item.key ? item : old))
    : [...items, item];

export const removeItem = <Item extends { key: string }>(items: readonly Item[], key: string) =>
  items.filter((item) => item.key !== key);

/** Whether both of its fields were filled in: a text may have been emptied again. A part may cost 0, work takes time. */
export const isItemComplete = ({ name, hours, cost }: LabourItem & PartItem) =>
  name != null && (cost != null || Boolean(hours));
