import type { ReactNode } from 'react';
import { usePartners } from '@/core/partners';
import { P } from '@/ui/kit';
import type { JobTag } from '../job';
import { getTagStyleKeyOrMessage } from '../tags';

/** Where a job comes from: the partner's name in its colour, or "PRIVATE". */
export function BrandLabel({ tag, width = 70 }: { tag: JobTag; width?: number }) {
  const label = (
    <P color={getTagStyleKeyOrMessage(tag.style)} width={width} numberOfLines={1}>
      {tag.label}
    </P>
  );
  const isPrivate = tag.label.toUpperCase() === 'PRIVATE';
  return isPrivate ? <ForPartnerEngineers>{label}</ForPartnerEngineers> : label;
}

/** To who has no other jobs, "private" says nothing. */
const ForPartnerEngineers = ({ children }: { children: ReactNode }) =>
  usePartners().canDoBWCJobs && children;
