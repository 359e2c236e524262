import type { NewUnavailableDateRange, UnavailableDatesUpdates } from '@/api/types';
import { addDays, differenceInCalendarDays, parseISO } from '@/core/time/dates';

/** Days are written "2026-03-18", and empty until chosen. */
type Days = {
  /** The first day off. */
  startDate: string;
  /** The first day back at work. */
  endDate: string;
  /** Off for boiler services, too, not only for callouts. */
  updateAutobookAvailability: boolean;
};

/** What the gateway has stored. */
export type SavedRange = Days & { id: string; status: string; createdAt: string };

export type UnavailableDateRangeRow = Days & {
  /** Absent until the row is saved. From then on it can only be deleted. */
  rangeId?: string;
  /** The partner's own system hasn't taken it. */
  failedToSync?: boolean;
};

/** With a key it is the same row on the form and in what is stored. */
export type FormRow = UnavailableDateRangeRow & { key: string };
export type DaysForm = {
  rows: FormRow[];
  /** The ids of the saved ranges among them. Once deleted, the same days entered again are another range. */
  rangeIds: Record<string, true>;
};

const MAX_DAYS_RANGE = 70;

export const toRow = (range: SavedRange, now: Date): UnavailableDateRangeRow => ({
  rangeId: range.id,
  startDate: range.startDate,
  endDate: range.endDate,
  updateAutobookAvailability: range.updateAutobookAvailability,
  failedToSync: range.status === 'pending' && parseISO(range.createdAt) < addDays(now, -1),
});

/** What is wrong with the first day off. It may lie in the past. */
const validateStartDateInput = ({ startDate, endDate }: Days) =>
  !startDate && endDate ? 'Date cannot be empty' : undefined;

/** What is wrong with the day of return. */
function validateEndDateInput(
  { startDate, endDate, updateAutobookAvailability }: Days,
  today: string,
) {
  if (!endDate) return startDate ? 'Date cannot be empty' : undefined;
  if (endDate < today) return 'End date cannot be in the past';
  if (!startDate) return undefined;
  if (startDate >= endDate) return 'End date must be after start date';
  const days = differenceInCalendarDays(parseISO(endDate), parseISO(startDate));
  if (updateAutobookAvailability && days > MAX_DAYS_RANGE) return '10 weeks is the maximum per row';
  return undefined;
}

/** A message for each date that can't stay as it is. */
export const findProblems = (row: Days, today: string) => ({
  startDate: validateStartDateInput(row),
  endDate: validateEndDateInput(row, today),
});

export const hasProblem = (row: Days, today: string) =>
  Object.values(findProblems(row, today)).some(Boolean);

export const isSameRange = (one: NewUnavailableDateRange, other: NewUnavailableDateRange) =>
  one.startDate === other.startDate &&
  one.endDate === other.endDate &&
  one.updateAutobookAvailability === other.updateAutobookAvailability;

const isFirst = (range: Days, place: number, ranges: readonly Days[]) =>
  ranges.findIndex((other) => isSameRange(other, range)) === place;

/** Empty rows don't count, nor does a row's double. */
const dropEmpty = <Row extends Days>(rows: Row[]) =>
  rows.filter((row, place) => (row.startDate || row.endDate) && isFirst(row, place, rows));

/** A new range gets its id from the gateway, whose answer may be lost: by its days it is known all the same. */
const toKey = ({ startDate, endDate, updateAutobookAvailability }: Days) =>
  [startDate, endDate, updateAutobookAvailability].join(' ');

/** What the form shows before anything is changed. */
export const toForm = (ranges: SavedRange[]): DaysForm => ({
  rows: ranges.map((range, place) => ({
    key: isFirst(range, place, ranges) ? toKey(range) : range.id,
    startDate: range.startDate,
    endDate: range.endDate,
    updateAutobookAvailability: range.updateAutobookAvailability,
  })),
  rangeIds: Object.fromEntries(ranges.map(({ id }) => [id, true])),
});

/** The form as "Save" sends it: its new rows have the keys under which they will be found. */
export const toSent = ({ rows, rangeIds }: DaysForm): DaysForm => ({
  rows: dropEmpty(rows).map((row) => ({ ...row, key: toKey(row) })),
  rangeIds,
});

/** The form's rows, with what is stored of them. */
export function withStored(
  { rows, rangeIds }: DaysForm,
  ranges: SavedRange[],
  now: Date,
): FormRow[] {
  return rows.map((row) => {
    const range = ranges.find(
      (each) => rangeIds[each.id] && [toKey(each), each.id].includes(row.key),
    );
    return range ? { ...toRow(range, now), key: row.key } : row;
  });
}

/** What turns the saved ranges into the form's rows. */
export function calculateUpdates(ranges: SavedRange[], rows: UnavailableDateRangeRow[]) {
  const kept = dropEmpty(rows);
  return {
    added: kept.filter(({ rangeId }) => !rangeId),
    removed: ranges.filter(({ id }) => !kept.some(({ rangeId }) => rangeId === id)),
  };
}

type Updates = ReturnType<typeof calculateUpdates>;

export const toInput = ({ added, removed }: Updates): UnavailableDatesUpdates => ({
  add: added.map(({ startDate, endDate, updateAutobookAvailability }) => ({
    startDate,
    endDate,
    updateAutobookAvailability,
  })),
  remove: removed.map(({ id }) => id),
});
