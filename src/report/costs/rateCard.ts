import type { JobInvoicingDetails } from '@/api/types';
import type { Report } from '../sheet/report';
import { totalHours, type LabourItem, type List } from './items';

type Job = NonNullable<JobInvoicingDetails['job']>;
type InvoicingDetails = NonNullable<Job['invoicingDetails']>;
export type Rate = NonNullable<InvoicingDetails['rates'][number]>;

/** At which prices the partner pays for a job. */
export type RateCard = Pick<InvoicingDetails, 'partMarkup' | 'vat'> & {
  rate: Rate;
  /** The engineer may say that the job was done out of hours. */
  offersOutOfHours: boolean;
};

/** Paid once for the whole job, however long it takes. */
export const isFixedRate = ({ unit }: Rate) => unit === 'job';

/**
 * The kind of rate that a job sheet asks for: the one on its open form, else the saved one.
 * A fault that was fixed by phone is paid as that, whatever was chosen.
 */
export function getRateType(
  { sections }: Report,
  jobType: string,
  chosen?: string | null,
): string | undefined {
  const isFixedByPhone = sections.fault?.resolvedByPhone === 'YES';
  if (isFixedByPhone && jobType.endsWith('repair')) return 'phone_fix';
  return chosen || (sections['job-costs']?.rateType as string | undefined);
}

/** Without a rate of the asked type the job's own counts. */
export function findRate(job?: JobInvoicingDetails['job'], rateType?: string) {
  const rates = job?.invoicingDetails?.rates ?? [];
  return (
    (rateType && rates.find((each) => each?.type === rateType)) ||
    rates.find((each) => each?.id === job?.invoicingRateId)
  );
}

/** For `useParseQuery`, which shows what is thrown. */
export function readRateCard(
  { job }: JobInvoicingDetails,
  jobId: string,
  rateType?: string,
): RateCard {
  const { partMarkup, vat } = job?.invoicingDetails ?? {};
  const rate = findRate(job, rateType);
  if (!rate || !partMarkup || !vat) throw new Error(`No Invoicing Details for job ${jobId}`);

  // Once chosen it can be taken back, whatever the partner has made of the job since.
  const offersOutOfHours =
    rate.type === 'ooh' || (findRate(job)?.type === 'ooh' && rate.type !== 'phone_fix');
  return { rate, partMarkup, vat, offersOutOfHours };
}

/** What a press on "Job completed out of hours" makes of the rate's type. */
export const toggleOutOfHours = (rateType?: string | null) =>
  rateType === 'normal' ? 'ooh' : 'normal';

const MAX_HOURS_OUT_OF_HOURS = 1.5;

export const findRateTypeProblem = (rateType: unknown, labour?: List<LabourItem>) =>
  rateType === 'ooh' && totalHours(labour) > MAX_HOURS_OUT_OF_HOURS
    ? `Labour can not exceed ${MAX_HOURS_OUT_OF_HOURS} out of hours`
    : undefined;
