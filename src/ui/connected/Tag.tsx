import { usePartners } from '@/core/partners';
import { TagPill, type TagProps } from '@/ui/kit/Tag';

/** A job's or a document's tag. Who only has private jobs isn't told that a job is private. */
export function Tag(tag: TagProps) {
  const { canDoBWCJobs } = usePartners();
  return (tag.title !== 'PRIVATE' || canDoBWCJobs) && <TagPill {...tag} />;
}
