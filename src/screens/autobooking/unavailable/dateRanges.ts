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

/** What turns the saved ranges into the form's rows. Empty rows don't count, nor does a row's double. */
export function calculateUpdates(ranges: SavedRange[], rows: UnavailableDateRangeRow[]) {
  const kept = rows.filter(
    (row, place) =>
      (row.startDate || row.endDate) &&
      rows.findIndex((other) => isSameRange(other, row)) === place,
  );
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
