import { addDays } from 'date-fns';
import type { Invoice, Job } from '../store';
import { toDay } from './availabilitySlots';
import { blankInvoice, takeFromJob } from './papers';

/** The request for payment that a partner gets with the job sheet: the rate that applies. */
export function createPartnerInvoice(job: Job, at: Date): Invoice {
  const { invoicingDetails, invoicingRateId } = job.rateCard!;
  const rate = invoicingDetails!.rates.find((each) => each?.id === invoicingRateId)!;
  const createdAt = at.toISOString();
  return {
    ...blankInvoice,
    ...takeFromJob(job),
    id: `invoice-${job.id}`,
    createdAt,
    partner: job.partner,
    invoiceNumber: job.referenceId,
    jobReferenceId: job.referenceId,
    invoicedAt: createdAt,
    sentAt: createdAt,
    dueDate: toDay(addDays(at, 14)),
    lineItems: [
      {
        id: `line-${job.id}`,
        description: `${job.type.name.replaceAll('_', ' ')} ${job.referenceId}`,
        amount: rate.amount,
        quantity: 1,
        taxPercentage: invoicingDetails!.vat.registered ? invoicingDetails!.vat.rate : 0,
      },
    ],
  };
}
