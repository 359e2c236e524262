import { isAfter } from 'date-fns/isAfter';
import type { ZervioRecord } from '@/api/types';
import { differenceInCalendarDays, parseISO } from '@/core/time/dates';

export type DocumentAction =
  | 'Send'
  | 'Resend'
  | 'ConvertToInvoice'
  | 'MarkAsPaid'
  | 'SetCheckReminder'
  | 'ViewCheckReminder';

/** What the card of a quote offers, by the quote's status. */
export const quoteActions = {
  sent: ['Resend', 'ConvertToInvoice'],
  unsent: ['Send', 'ConvertToInvoice'],
} satisfies Record<string, DocumentAction[]>;

/** What the card of an invoice offers, by the invoice's status. */
export const invoiceActions = {
  sent: ['Resend', 'MarkAsPaid'],
  unsent: ['Send', 'MarkAsPaid'],
  paid: ['Resend', 'Send'],
} satisfies Record<string, DocumentAction[]>;

const RECORDS_WITH_CHECKS = ['landlord_gas_safety', 'homeowner_gas_safety', 'boiler_service'];

/** A reminder goes out two weeks before the next check, that day at five in the afternoon. */
const REMINDER_DAYS = 14;
const REMINDER_HOUR = 17;

type Certificate = Pick<ZervioRecord, 'recordType' | 'dateOfReminder' | 'dateOfNextCheck'>;

/** What the card of a certificate offers. */
export function getActionListConfigRecords(
  { recordType, dateOfReminder, dateOfNextCheck }: Certificate,
  now: Date,
): DocumentAction[] {
  if (recordType === 'gas_warning_notice') return ['Send'];
  if (!RECORDS_WITH_CHECKS.includes(recordType ?? '')) return [];
  if (!dateOfNextCheck) return ['Send'];

  const nextCheck = parseISO(dateOfNextCheck);
  if (dateOfReminder && isAfter(nextCheck, now)) return ['Send', 'ViewCheckReminder'];

  const days = differenceInCalendarDays(nextCheck, now);
  const isInTime = days === REMINDER_DAYS ? now.getHours() < REMINDER_HOUR : days > REMINDER_DAYS;
  return isInTime ? ['Send', 'SetCheckReminder'] : ['Send'];
}
