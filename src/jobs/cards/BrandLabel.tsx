import type { ReactNode } from 'react';
import { usePartners } from '@/core/partners/partners';
import { PartnerTag } from '@/ui/kit/PartnerTag';
import type { JobTag } from '../job';
import { getTagStyleKeyOrMessage } from '../tags';

/** Where a job comes from: the partner's name in its colour, or "PRIVATE". */
export function BrandLabel({ tag, width = 70 }: { tag: JobTag; width?: number }) {
  const label = (
    <PartnerTag label={tag.label} color={getTagStyleKeyOrMessage(tag.style)} width={width} />
  );
  const isPrivate = tag.label.toUpperCase() === 'PRIVATE';
  return isPrivate ? <ForPartnerEngineers>{label}</ForPartnerEngineers> : label;
}

/** To who has no other jobs, "private" says nothing. */
const ForPartnerEngineers = ({ children }: { children: ReactNode }) =>
  usePartners().canDoBWCJobs && children;
