import type { ComponentProps } from 'react';
import { usePartners } from '@/core/partners/partners';
import { TagPill } from '../kit/Tag';

/** A job's or a document's tag. Who only has private jobs isn't told that a job is private. */
export function Tag(tag: ComponentProps<typeof TagPill>) {
  const { canDoBWCJobs } = usePartners();
  return (tag.title !== 'PRIVATE' || canDoBWCJobs) && <TagPill {...tag} />;
}
