import type { ApolloCache, ApolloClient } from '@apollo/client';
import { JobPollDetailsDocument } from '@/api/generated/JobPollDetails';
import { NoAccessJobsDocument } from '@/api/generated/NoAccessJobs';
import type { JobPollDetails, NoAccessJobs } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { mainToasts } from '@/core/toast';
import type { Question } from '@/core/writes/saysYes';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { createErrorClass } from '@/device/errors';
import { refreshJob } from './jobWrites';

const NoAccessJobsError = createErrorClass('NoAccessJobsError');

/** Reports jobs at which nobody opened the door. */
export function useSubmitForNoAccessFlow(callAttempts: number) {
  const { cache } = useDataClient();
  const [report, busy] = useConfirmedWrite(
    NoAccessJobsDocument,
    ({ ids }) => getNoAccessQuestion(ids.length, callAttempts),
    {
      success: 'Job is being processed for No Access',
      failure: 'Could not set job for No Access',
      async findMade({ ids }, _before, client): Promise<NoAccessJobs | undefined> {
        const reported = await Promise.all([ids].flat().map((id) => isReported(id, client)));
        return reported.every(Boolean) ? {} : undefined;
      },
      reportAs: (error) => NoAccessJobsError.from(error, 'No Access'),
      onDone: ({ noAccessJobs }) => noAccessJobs?.ids?.forEach((id) => markAsNoAccess(id, cache)),
    },
  );
  const start = (ids: string[]) =>
    ids.length > 0
      ? report({ ids })
      : mainToasts.showToast('Select jobs to mark as No Access', { mode: 'error' });

  return [start, busy] as const;
}

const tag = { __typename: 'JobTag', name: 'no_access', label: 'NO ACCESS', style: 'red' } as const;

const isMarked = (data?: Pick<JobPollDetails, 'job'> | null) =>
  Boolean(data?.job?.tags.some(({ name }) => name === tag.name));

/** The answer only names the jobs: their cards get the tag from here. */
function markAsNoAccess(id: string, cache: ApolloCache) {
  cache.updateQuery({ query: JobPollDetailsDocument, variables: { id } }, (held) => {
    if (!held?.job || isMarked(held)) return undefined;
    return { job: { ...held.job, tags: [...held.job.tags, tag] } };
  });
}

/** After a lost answer: a job that is marked now and was not before has been reported. */
async function isReported(id: string, client: ApolloClient) {
  const held = client.readQuery({ query: JobPollDetailsDocument, variables: { id } });
  return !isMarked(held) && isMarked(await refreshJob(id, client));
}

/** Partners want the customer called that often before they take a job back. */
export function getNoAccessQuestion(jobs: number, callAttempts: number): Question {
  const subject = jobs === 1 ? 'this job' : `these ${jobs} jobs`;
  const often = callAttempts === 1 ? 'at least once' : `${callAttempts} times`;
  const duty = `You need to have tried to call the customer ${often} prior to setting jobs to No Access. `;
  return {
    title: 'No Access',
    message: `${callAttempts ? duty : ''}Are you sure you want to set ${subject} to No Access?`,
    no: 'No',
    yes: 'Yes',
    event: ['Job no access button clicked', { number_of_jobs_no_accessed: jobs }],
  };
}
