import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { JobView } from '../jobView';

type Props = Pick<JobView, 'additionalInformation'>;

/** What the partner tells about a job: the fault, the boiler, the access. */
export const JobDescription = ({ additionalInformation }: Props) => (
  <Stack spaceBetween={2}>
    {additionalInformation.map(({ key, label, value }) => (
      <SummaryItem key={key} label={label}>
        <P>{value}</P>
      </SummaryItem>
    ))}
  </Stack>
);
