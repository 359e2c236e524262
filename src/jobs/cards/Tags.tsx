import { Tag } from '@/ui/connected/Tag';
import { TagList } from '@/ui/kit/Tag';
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
