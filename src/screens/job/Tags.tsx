import { Tag } from '@/ui/connected';
import { getTagStyleKey, TagList } from '@/ui/kit';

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
