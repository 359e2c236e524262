import { addYears, subDays } from 'date-fns';
import type { Certificate, Job } from '../store';
import { toDay } from '../subjects/availabilitySlots';
import certificates from './certificates.json';
import { createReport } from './definitions';
import type { Random } from './random';
import texts from './texts.json';

/** One certificate for each line of the table, for private jobs that are done. */
export function createCertificates(jobs: Job[], random: Random, now: Date): Certificate[] {
  const done = jobs.filter(({ partner, completedAt }) => partner.slug === 'private' && completedAt);

  return certificates.map(({ recordType, checkedDaysAgo, isSent, hasReminder }, index) => {
    const checkedAt = subDays(now, checkedDaysAgo);
    const nextCheck = recordType === 'gas_warning_notice' ? null : addYears(checkedAt, 1);
    const job = done[index % done.length];
    const contact = job.contactList[0];
    const definitionId = `record-${recordType.replaceAll('_', '-')}`;
    return {
      id: random.id('certificate'),
      recordNumber: `C${1000 + index}`,
      recordType,
      definitionId,
      report: createReport(definitionId, 'filled', contact.fullName, checkedAt),
      // Old certificates belong to no job of this month.
      job: checkedDaysAgo < 21 ? job : null,
      contact,
      contactAddress: job.address,
      jobAddress: job.address,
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
