import { Story, type StorySet } from '@/ui/catalogue';
import { SkeletonTag, TagList, TagPill } from './Tag';

export default {
  Standard: () => (
    <>
      <Story title="Simple">
        <TagList>
          <TagPill title="JOB123" color="grey" />
          <TagPill title="Private" color="purple" />
        </TagList>
      </Story>
      <Story title="Overflow">
        <TagList>
          {Array.from({ length: 14 }, (_, index) =>
            index % 2 === 0 ? (
              <TagPill key={index} title="TAG 1" color="orange" />
            ) : (
              <TagPill key={index} title="TAG 2" color="teal" />
            ),
          )}
        </TagList>
      </Story>
      <Story title="Skeleton">
        <TagList>
          <SkeletonTag characters={3} color="red" />
          <SkeletonTag characters={6} />
          <SkeletonTag characters={5} />
        </TagList>
      </Story>
    </>
  ),
} satisfies StorySet;
