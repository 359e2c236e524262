import type { MutationSetJobSheetReportArgs } from '@/api/types';
import { jobSheetDefinitions } from '../sample/definitions';
import type { JobSheet } from '../store';
import { findById, withFileAddresses, type Context, type Subject } from './context';
import { chargeJob, createPartnerInvoice } from './invoicesPartner';
import { changeJob } from './jobsWrites';
import { learn } from './skills';

type Id = { id: string };

const findSheet = (id: string, { store }: Context) =>
  findById(
    store.jobs.flatMap(({ jobSheet }) => jobSheet ?? []),
    id,
    'Job sheet',
  );

/** Closes the job, and asks the partner for what the sheet claims. A sheet can be sent again. */
function submitJobSheet(_: unknown, { id }: Id, context: Context) {
  const { store, now } = context;
  const submittedAt = now().toISOString();
  const sheet = Object.assign(findSheet(id, context), { submittedAt });
  const job = store.jobs.find(({ jobSheet }) => jobSheet === sheet)!;
  if (!job.completedAt) {
    changeJob(job.id, { completedAt: submittedAt, completedBy: 'tradesperson' }, context);
  }

  learn('submit_a_job_sheet', context);

  const invoice = store.invoices.find((each) => each.job === job);
  if (invoice) invoice.lineItems = chargeJob(job);
  else store.invoices.push(createPartnerInvoice(job, now()));
  return sheet;
}

export default {
  Query: {
    jobSheet: (_, { id }: Id, context) =>
      context.store.jobs.find(({ jobSheet }) => jobSheet?.id === id)?.jobSheet,
  },
  JobSheet: {
    definition: ({ definitionId }: JobSheet) =>
      jobSheetDefinitions.find(({ id }) => id === definitionId),
    report: ({ report }: JobSheet, _, context) => withFileAddresses(report, context),
  },
  Mutation: {
    setJobSheetReport: (_, { id, report }: MutationSetJobSheetReportArgs, context) =>
      Object.assign(findSheet(id, context), { report }),
    submitJobSheet,
    acceptDispute: (_, { id }: Id, { store, now }) => ({
      dispute: Object.assign(
        findById(
          store.invoices.flatMap(({ disputes }) => disputes),
          id,
          'Dispute',
        ),
        { acceptedAt: now().toISOString() },
      ),
    }),
  },
} satisfies Subject;
