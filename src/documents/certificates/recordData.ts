import { addYears } from 'date-fns/addYears';
import type { RecordReceiverType } from '@/api/types';
import { formatISODay, parseISO } from '@/core/time/dates';
import { now } from '@/device/clock';
import type { ImageFile } from '@/device/images';
import type { OpenSection } from '@/report/section/openSectionForm';
import type { Report } from '@/report/sheet/report';
import type { DocumentForm } from '../description';
import { hasDateOfNextSafetyCheck } from './recordTypes';

/** A certificate while it is written. Its days are "2026-02-05". */
export type RecordData = DocumentForm & {
  recordType: string;
  dateOfCheck: string;
  dateOfNextCheck?: string | null;
  dateOfReminder?: string | null;
  detailsOfWorkDone?: string | null;
  detailsOfWorkRequired?: string | null;
  /** Who takes the certificate, and whether they signed for it. */
  receiverName?: string | null;
  receiverType?: RecordReceiverType | null;
  receiverSignatureDate?: string | null;
  /** As drawn, and once it is sent its address. */
  signature?: ImageFile | string | null;
  /** With what the form opened: an address that hasn't changed isn't sent. */
  storedSignature?: string | null;
  /** Appliances, checks and so on, as the type's definition asks for them. */
  report: Report;
  definitionId?: string | null;
  /** The section that is open over it, with what is typed there. */
  opened?: OpenSection;
};

/** A year after the check, on the same day. */
export const getDateOfNextCheck = (dateOfCheck: string) =>
  formatISODay(addYears(parseISO(dateOfCheck), 1));

export function createRecordData(recordType: string): RecordData {
  const dateOfCheck = formatISODay(now());
  return {
    contactId: '',
    recordType,
    dateOfCheck,
    dateOfNextCheck: hasDateOfNextSafetyCheck(recordType)
      ? getDateOfNextCheck(dateOfCheck)
      : undefined,
    detailsOfWorkDone: '',
    detailsOfWorkRequired: '',
    report: { sections: {} },
  };
}
