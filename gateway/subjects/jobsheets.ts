import type { MutationSetJobSheetReportArgs } from '@/api/generated/types';
import { jobSheetDefinitions } from '../sample/definitions';
import type { JobSheet } from '../store';
import { findById, type Context, type Subject } from './context';
import { createPartnerInvoice } from './invoicesPartner';
import { changeJob } from './jobsWrites';
import { withFileAddresses } from './reports';

type Id = { id: string };

const findSheet = (id: string, { store }: Context) =>
  findById(
    store.jobs.flatMap(({ jobSheet }) => jobSheet ?? []),
    id,
    'Job sheet',
  );

/** Closes the job, and asks the partner for the rate that applies. */
function submitJobSheet(_: unknown, { id }: Id, context: Context) {
  const submittedAt = context.now().toISOString();
  const sheet = Object.assign(findSheet(id, context), { submittedAt });
  const job = context.store.jobs.find(({ jobSheet }) => jobSheet === sheet)!;
  changeJob(job.id, { completedAt: submittedAt, completedBy: 'tradesperson' }, context);

  if (!context.store.invoices.some((invoice) => invoice.job === job)) {
    context.store.invoices.push(createPartnerInvoice(job, context.now()));
  }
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
