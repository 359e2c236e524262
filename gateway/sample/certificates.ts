/*
 * Turns each row of the certificate table into a certificate, tied to a finished private job where
 * one fits. At least one finished private job must exist, because rows without a match borrow
 * their contact and address from that list.
 */
import { addYears, subDays } from 'date-fns';
import type { Certificate, Job } from '../store';
import { toDay } from '../subjects/availabilitySlots';
import certificates from './certificates.json';
import { createReport } from './definitions';
import type { Random } from './random';
import texts from './texts.json';

/** The job that ends with such a certificate. */
const JOB_TYPES: Record<string, string> = {
  landlord_gas_safety: 'boiler_service_landlord',
  homeowner_gas_safety: 'boiler_service',
  boiler_service: 'boiler_service',
  gas_warning_notice: 'boiler_service_landlord',
};

/** One certificate for each row of the table: this month's for a private job, older ones without. */
export function createCertificates(jobs: Job[], random: Random, now: Date): Certificate[] {
  const done = jobs.filter(({ partner, completedAt }) => partner.slug === 'private' && completedAt);

  return certificates.map(({ recordType, checkedDaysAgo, isSent, hasReminder }, index) => {
    const longAgo = subDays(now, checkedDaysAgo);
    // Takes the last job in list order that has the right type and was finished by the row's date.
    // For 10 days ago, a job finished 12 days ago fits and one finished 8 days ago does not.
    const job = done.findLast(
      ({ type, completedAt }) =>
        type.name === JOB_TYPES[recordType] && new Date(completedAt!) <= longAgo,
    );
    const checkedAt = job ? new Date(job.completedAt!) : longAgo;
    // Borrowed jobs go round in turn: with three of them, row 4 uses number 1.
    const { contactList, address } = job ?? done[index % done.length];
    // A warning notice has no next check, and therefore no reminder either.
    const nextCheck = recordType === 'gas_warning_notice' ? null : addYears(checkedAt, 1);
    const [contact] = contactList;
    // `boiler_service` becomes `record-boiler-service`, which must be a key of the sample reports.
    const definitionId = `record-${recordType.replaceAll('_', '-')}`;
    return {
      id: random.id('certificate'),
      recordNumber: `C${1000 + index}`,
      recordType,
      definitionId,
      report: createReport(definitionId, 'filled', contact.fullName, checkedAt),
      job: job ?? null,
      contact,
      contactAddress: address,
      jobAddress: address,
      dateOfCheck: toDay(checkedAt),
      dateOfNextCheck: nextCheck && toDay(nextCheck),
      dateOfReminder: nextCheck && hasReminder ? toDay(subDays(nextCheck, 14)) : null,
      detailsOfWorkDone: random.pick(texts.workDone),
      detailsOfWorkRequired: random.pick(texts.workRequired),
      receiverName: isSent ? contact.fullName : null,
      receiverType: recordType === 'landlord_gas_safety' ? 'landlord' : 'homeowner',
      receiverSignatureUrl: isSent ? '{files}/signature.png' : null,
      receiverSignatureDate: isSent ? toDay(checkedAt) : null,
      sentAt: isSent ? checkedAt.toISOString() : null,
    };
  });
}
