import type {
  MutationDeclineJobsArgs,
  MutationNoAccessJobsArgs,
  MutationSetJobCostsPreApprovalArgs,
  MutationSetJobNotesArgs,
  MutationUpdateJobDurationAndStartTimeArgs,
  MutationUpdateJobTypeArgs,
} from '@/api/types';
import type { Job } from '../store';
import { findById, type Context, type Subject } from './context';
import { setJobDetails } from './jobsDetails';
import { learn } from './skills';

type Id = { id: string };

/** Changes a job and answers it. */
export function changeJob(id: string, changes: Partial<Job>, { store, now }: Context): Job {
  const updatedAt = now().toISOString();
  return Object.assign(findById(store.jobs, id, 'Job'), changes, { updatedAt });
}

/** Takes jobs out of every list. Their invoices, quotes and certificates stay. */
function removeJobs(ids: string[], { store }: Context): Job[] {
  const removed = ids.map((id) => findById(store.jobs, id, 'Job'));
  store.jobs = store.jobs.filter((job) => !removed.includes(job));
  return removed;
}

export default {
  setJobDetails,
  setJobNotes: (_, { id, notes }: MutationSetJobNotesArgs, context) => ({
    job: changeJob(id, { notes }, context),
  }),
  setJobCostsPreApproval(_, { id, data }: MutationSetJobCostsPreApprovalArgs, context) {
    const job = changeJob(id, { costsPreApproval: data }, context);
    learn('submit_a_job_cost_approval_to_brightwell', context);
    return { job };
  },
  updateJobDurationAndStartTime: (
    _,
    { id, input }: MutationUpdateJobDurationAndStartTimeArgs,
    context,
  ) => ({
    job: changeJob(id, { startTime: null, startLabel: null, ...input }, context),
  }),
  completeJob: (_, { id }: Id, context) => ({
    job: changeJob(
      id,
      { completedAt: context.now().toISOString(), completedBy: 'tradesperson' },
      context,
    ),
  }),
  markJobAsIncomplete: (_, { id }: Id, context) => ({
    job: changeJob(id, { completedAt: null, completedBy: null }, context),
  }),
  startJobTravel: (_, { id }: Id, context) =>
    changeJob(id, { startedTravelAt: context.now().toISOString() }, context),
  startJob: (_, { id }: Id, context) =>
    changeJob(id, { startedAt: context.now().toISOString() }, context),
  declineJob: (_, { id }: Id, context) => removeJobs([id], context)[0],
  declineJobs: (_, { ids }: MutationDeclineJobsArgs, context) => ({
    ids: removeJobs(ids, context).map(({ id }) => id),
  }),
  deleteJob: (_, { id }: Id, context) => removeJobs([id], context)[0],
  noAccessJobs(_, { ids }: MutationNoAccessJobsArgs, context) {
    const jobs = ids.map((id) => findById(context.store.jobs, id, 'Job'));
    for (const { id, marks } of jobs) {
      changeJob(id, { marks: [...new Set([...marks, 'NO ACCESS' as const])] }, context);
    }
    return { ids };
  },
  updateJobType: (_, { id, input }: MutationUpdateJobTypeArgs, { store }) => ({
    jobType: Object.assign(findById(store.jobTypes, id, 'Job type'), input),
  }),
} satisfies Subject['Mutation'];
