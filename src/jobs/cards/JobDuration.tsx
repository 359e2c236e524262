import type { ReactNode } from 'react';
import { P } from '@/ui/kit/P';

/** How long the job takes, beside its title. */
export const JobDuration = ({ duration }: { duration?: ReactNode }) =>
  Boolean(duration) && (
    <P size={1} weight="700">
      {duration}
    </P>
  );
