import type { LabourLine, PartLine } from './lines';

type Keyed<Line> = Line & { key: string };

/** A saved list, ready to be edited. Amounts are numbers then; one of 0 was never filled in. */
export const readLabour = (saved: unknown, newKey: () => string): Keyed<LabourLine>[] =>
  readLines<LabourLine>(saved, newKey).map((line) => ({ ...line, hours: toNumber(line.hours) }));

export const readParts = (saved: unknown, newKey: () => string): Keyed<PartLine>[] =>
  readLines<PartLine>(saved, newKey).map((line) => ({ ...line, cost: toNumber(line.cost) }));

function readLines<Line extends { key?: string }>(saved: unknown, newKey: () => string) {
  const lines: Line[] = Array.isArray(saved) ? saved : [];
  const keyed = lines.map((line) => ({ ...line, key: line.key || newKey() }));
  return keyed.filter(({ key }, at) => keyed.findIndex((line) => line.key === key) === at);
}

const toNumber = (amount: LabourLine['hours']) => Number(amount) || null;

/** In its old place, or at the end. */
export const putLine = <Line extends { key: string }>(lines: readonly Line[], line: Line) =>
  lines.some(({ key }) => key === line.key)
    ? lines.map((old) => (old.key === line.key ? line : old))
    : [...lines, line];

export const removeLine = <Line extends { key: string }>(lines: readonly Line[], key: string) =>
  lines.filter((line) => line.key !== key);

/** Whether both of its fields were filled in: a text may have been emptied again, a cost may be 0. */
export const isLineComplete = (line: LabourLine & PartLine) =>
  line.name != null && (line.hours ?? line.cost) != null;
