import type { ComponentProps } from 'react';
import { usePartners } from '@/core/partners/partners';
import { TagList, TagPill } from '@/ui/kit/Tag';
import { getTagStyleKey } from '@/ui/kit/tagColors';

type TagRecord = { name: string; label: string; style: string };

/** The tags of a job or a document. */
export const Tags = ({ tags }: { tags?: TagRecord[] | null }) => (
  <TagList>
    {tags?.map(({ name, label, style }) => (
      <Tag
        key={`${name}-${style}`}
        title={label}
        color={getTagStyleKey(style)}
        testID={`${name}-tag`}
      />
    ))}
  </TagList>
);

/** A job's or a document's tag. Who only has private jobs isn't told that a job is private. */
function Tag(tag: ComponentProps<typeof TagPill>) {
  const { canDoBWCJobs } = usePartners();
  return (tag.title !== 'PRIVATE' || canDoBWCJobs) && <TagPill {...tag} />;
}
