import { Tag } from '@/ui/connected';
import { getTagStyleKey, TagList } from '@/ui/kit';

type TagRecord = { name: string; label: string; style: string };

/** The tags of an invoice or a quote. */
export function Tags({ tags }: { tags?: TagRecord[] | null }) {
  return (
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
}
