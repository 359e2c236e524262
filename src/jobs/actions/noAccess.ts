import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { JobPollDetailsDocument, NoAccessJobsDocument } from '@/api';
import { createErrorClass } from '@/core/errors';
import { useToast } from '@/core/toast';
import { getNoAccessQuestion } from './noAccessQuestion';
import { useConfirmedWrite } from './useConfirmedWrite';

const NoAccessJobsError = createErrorClass('NoAccessJobsError');

/** Reports jobs at which nobody opened the door. */
export function useNoAccessJobs(callAttempts: number) {
  const { cache } = useApolloClient();
  const { showToast } = useToast();
  const [report, busy] = useConfirmedWrite(
    NoAccessJobsDocument,
    ({ ids }) => getNoAccessQuestion(ids.length, callAttempts),
    {
      success: 'Job is being processed for No Access',
      failure: 'Could not set job for No Access',
      reportAs: (error) => NoAccessJobsError.from(error, 'No Access'),
      onDone: ({ noAccessJobs }) => noAccessJobs?.ids?.forEach((id) => markAsNoAccess(id, cache)),
    },
  );
  const start = (ids: string[]) =>
    ids.length > 0
      ? report({ ids })
      : showToast('Select jobs to mark as No Access', { mode: 'error' });

  return [start, busy] as const;
}

/** The answer only names the jobs: their cards get the tag from here. */
function markAsNoAccess(id: string, cache: ApolloCache) {
  const tag = {
    __typename: 'JobTag',
    name: 'no_access',
    label: 'NO ACCESS',
    style: 'red',
  } as const;
  cache.updateQuery({ query: JobPollDetailsDocument, variables: { id } }, (held) => {
    if (!held?.job || held.job.tags.some(({ name }) => name === tag.name)) return undefined;
    return { job: { ...held.job, tags: [...held.job.tags, tag] } };
  });
}
