import { addDays } from 'date-fns';
import { roundNumberTo2DP } from '@/core/money';
import type { Invoice, Job, LineItem } from '../store';
import { toDay } from './availabilitySlots';
import { blankInvoice, takeFromJob } from './papers';

/** The request for payment that a partner gets with the job sheet. */
export function createPartnerInvoice(job: Job, at: Date): Invoice {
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
    lineItems: chargeJob(job),
  };
}

type Sections = {
  fault?: { resolvedByPhone?: string } | null;
  'job-costs'?: {
    rateType?: string;
    labour?: { hours?: string | number }[];
    parts?: { cost?: string | number }[];
  } | null;
};

/** What the job sheet claims, at the rates of the job. */
export function chargeJob({ id, type, jobSheet, rateCard }: Job): LineItem[] {
  const { fault, 'job-costs': costs } = jobSheet!.report.sections as Sections;
  const { rates, partMarkup, vat } = rateCard!.invoicingDetails!;
  const isPhoneFix = fault?.resolvedByPhone === 'YES' && type.group === 'repair';
  const rateType = isPhoneFix ? 'phone_fix' : costs?.rateType;
  const rate =
    rates.find((each) => each?.type === rateType) ??
    rates.find((each) => each?.id === rateCard!.invoicingRateId)!;

  const hours = sum((costs?.labour ?? []).map((work) => work.hours));
  const labour = rate.unit === 'job' ? rate.amount : hours * rate.amount;
  const parts = sum((costs?.parts ?? []).map((part) => part.cost)) * (1 + partMarkup.rate / 100);
  const items = [
    { description: type.name.replaceAll('_', ' '), amount: labour },
    ...(parts ? [{ description: 'parts', amount: parts }] : []),
  ];
  return items.map(({ description, amount }, index) => ({
    id: `line-${id}-${index}`,
    description: description[0].toUpperCase() + description.slice(1),
    amount: roundNumberTo2DP(amount),
    quantity: 1,
    taxPercentage: vat.registered ? vat.rate : 0,
  }));
}

const sum = (amounts: (string | number | undefined)[]) =>
  amounts.reduce<number>((total, amount) => total + (Number(amount) || 0), 0);
