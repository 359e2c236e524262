/*
 * Tells at the top of a screen whose job it is and how it stands, with a second card for warnings
 * if there are any. A screen that has the job's view hands it straight to `JobBrandCard`. One that
 * has only an id goes through `JobBrandCardOfJob`, which queries the job, turns the answer into a
 * view with `readJob`, and then draws the same card. Until there is a view, a spinner holds the
 * place.
 */
import { useCallback } from 'react';
import { useJobInfoNew } from '@/api/generated/JobInfoNew';
import { useParseQuery } from '@/api/queryResults';
import type { JobInfoNew } from '@/api/types';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { usePartners } from '@/core/partners/partners';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { formatJobStatus } from '../bookingTime';
import type { JobView } from '../jobView';
import { readJob, useJobStatus } from '../readJob';
import { getJobStatusColor } from '../rules';
import { BrandLabel, StatusText } from './cardParts';

/** At the top of one job's screens: whose job it is and how it stands, and what to mind at the door. */
export function JobBrandCard({ view }: { view: JobView }) {
  const { brandTag, reference, isNoAccess, isVulnerable, isOOH } = view;
  // Who can't do partners' jobs sees no brand at all here, not even a partner's name; the
  // reference stays.
  const { canDoBWCJobs } = usePartners();
  const getStatus = useJobStatus();
  // No access goes before the status worked out from the job. The result feeds both the text and
  // its colour, so the two can't disagree.
  const status = isNoAccess ? 'No Access' : getStatus(view);

  return (
    <>
      <Card rounded={false}>
        <Inline spreadItems align="bottom" spaceBetween={2}>
          <Inline align="bottom" spaceBetween={1}>
            {canDoBWCJobs && brandTag && <BrandLabel tag={brandTag} width={88} />}
            <P size={0} color="mid">
              {reference}
            </P>
          </Inline>
          <StatusText
            testID="job-status"
            label={formatJobStatus(status, view.fulfillmentWindow)}
            color={getJobStatusColor(status)}
          />
        </Inline>
      </Card>
      {(isVulnerable || isOOH) && (
        <Card rounded={false}>
          <Inline spaceBetween={4}>
            {isVulnerable && (
              <Inline align="center" spaceBetween={1}>
                <Icon name="vulnerable" color="error" width={21} height={21} />
                <P color="red">Vulnerable</P>
              </Inline>
            )}
            {isOOH && (
              <Inline align="center" spaceBetween={1}>
                <Icon name="clock" color="orange" width={17} height={17} />
                <P color="orange">Out of hours</P>
              </Inline>
            )}
          </Inline>
        </Card>
      )}
    </>
  );
}

/** The same for a screen that knows only the job's id. */
export function JobBrandCardOfJob({ jobId }: { jobId: string }) {
  // The id is the query's only variable, so another `jobId` asks for another job.
  const query = useJobInfoNew({ variables: { id: jobId } });
  useRefetchOnFocus(query);
  // `useCallback` keeps this the same function from one render to the next, until `jobId` changes.
  // Written inline it would be new each time, and whatever compares it would see a change.
  const parse = useCallback((data: JobInfoNew) => readJob(data, jobId, 'details'), [jobId]);
  const { data: view } = useParseQuery(query, parse);

  if (view) return <JobBrandCard view={view} />;
  return (
    <Card rounded={false}>
      <Spinner />
    </Card>
  );
}
