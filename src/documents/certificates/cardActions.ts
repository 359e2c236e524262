import { isAfter } from 'date-fns/isAfter';
import { isBefore } from 'date-fns/isBefore';
import type { ZervioRecord } from '@/api/types';
import { parseISO } from '@/core/time/dates';
import { hasDateOfNextSafetyCheck } from './recordTypes';
import { getDateOfReminder } from './reminder';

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

  // Reminders go out at five in the afternoon.
  const goesOutAt = parseISO(`${getDateOfReminder(dateOfNextCheck)}T17:00`);
  return isBefore(now, goesOutAt) ? ['Send', 'SetCheckReminder'] : ['Send'];
}
