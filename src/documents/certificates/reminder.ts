import { differenceInMonths } from 'date-fns/differenceInMonths';
import { differenceInWeeks } from 'date-fns/differenceInWeeks';
import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import { subWeeks } from 'date-fns/subWeeks';
import type { ZervioRecord } from '@/api/types';
import { format, formatISODay, parseISO, startOfDay } from '@/core/time/dates';
import { hasDateOfNextSafetyCheck } from './recordTypes';

/** Two weeks before the next check. */
export const getDateOfReminder = (dateOfNextCheck: string) =>
  formatISODay(subWeeks(parseISO(dateOfNextCheck), 2));

/** Another day for the next check. A reminder that is set moves along. */
export const moveNextCheck = (
  { dateOfReminder }: { dateOfReminder?: string | null },
  dateOfNextCheck: string,
) => ({
  dateOfNextCheck,
  ...(dateOfReminder && { dateOfReminder: getDateOfReminder(dateOfNextCheck) }),
});

/** Reminders go out at five in the afternoon. */
export const isReminderOver = (dateOfReminder: string, now: Date) =>
  !isBefore(now, parseISO(`${dateOfReminder}T17:00`));

/** "5th March 2027". */
export const formatReminder = (date?: string | null) =>
  date ? format(parseISO(date), 'do LLLL yyyy') : '';

/** How long it is until the next check: months from two on, and below them weeks. */
export function getCountdown(dateOfNextCheck: string, now: Date) {
  const nextCheck = startOfDay(parseISO(dateOfNextCheck));
  const months = differenceInMonths(nextCheck, startOfDay(now));
  if (months > 1) return `${months} months till next check`;
  const weeks = differenceInWeeks(nextCheck, startOfDay(now));
  if (weeks > 1) return `${weeks} weeks till next check`;
  return weeks === 1 ? '1 week till next check' : 'Next check due soon';
}

export type CardAction = 'Send' | 'SetCheckReminder' | 'ViewCheckReminder';

type Certificate = Pick<ZervioRecord, 'recordType' | 'dateOfReminder' | 'dateOfNextCheck'>;

/** What the card of a certificate offers. */
export function getActionListConfigRecords(
  { recordType, dateOfReminder, dateOfNextCheck }: Certificate,
  now: Date,
): CardAction[] {
  if (recordType === 'gas_warning_notice') return ['Send'];
  if (!hasDateOfNextSafetyCheck(recordType ?? '')) return [];
  if (!dateOfNextCheck) return ['Send'];

  if (dateOfReminder && isAfter(parseISO(dateOfNextCheck), now))
    return ['Send', 'ViewCheckReminder'];

  const isTooLate = isReminderOver(getDateOfReminder(dateOfNextCheck), now);
  return isTooLate ? ['Send'] : ['Send', 'SetCheckReminder'];
}
