import { isAfter } from 'date-fns/isAfter';
import type { ZervioRecord } from '@/api/types';
import { differenceInCalendarDays, parseISO } from '@/core/time/dates';
import { hasNextCheck } from './recordTypes';

export type CardAction = 'Send' | 'SetCheckReminder' | 'ViewCheckReminder';

/** A reminder goes out two weeks before the next check, that day at five in the afternoon. */
const REMINDER_DAYS = 14;
const REMINDER_HOUR = 17;

type Certificate = Pick<ZervioRecord, 'recordType' | 'dateOfReminder' | 'dateOfNextCheck'>;

/** What the card of a certificate offers. */
export function getActionListConfigRecords(
  { recordType, dateOfReminder, dateOfNextCheck }: Certificate,
  now: Date,
): CardAction[] {
  if (recordType === 'gas_warning_notice') return ['Send'];
  if (!hasNextCheck(recordType ?? '')) return [];
  if (!dateOfNextCheck) return ['Send'];

  const nextCheck = parseISO(dateOfNextCheck);
  if (dateOfReminder && isAfter(nextCheck, now)) return ['Send', 'ViewCheckReminder'];

  const days = differenceInCalendarDays(nextCheck, now);
  const isInTime = days === REMINDER_DAYS ? now.getHours() < REMINDER_HOUR : days > REMINDER_DAYS;
  return isInTime ? ['Send', 'SetCheckReminder'] : ['Send'];
}
