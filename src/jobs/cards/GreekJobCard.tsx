import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { Greek } from '@/ui/kit/Greek';
import { Stack } from '@/ui/kit/Stack';
import { SkeletonTag, TagList } from '@/ui/kit/Tag';
import type { MessageColorKey } from '@/ui/theme';

/** A whole number of letters, both ends included. */
const between = (least: number, most: number) =>
  least + Math.floor(Math.random() * (most - least + 1));

/** The shape of a job card while its job loads. */
export function GreekJobCard({ color = 'light' }: { color?: MessageColorKey }) {
  const [letters] = useState(() => [between(3, 4), between(5, 7)]);
  return (
    // A swipe that begins here goes on when the job takes its place.
    <View pointerEvents="none">
      <Card shadow>
        <Stack spaceBetween={1}>
          <TagList>
            <SkeletonTag characters={7} color="grey" />
            {letters.map((characters, index) => (
              <SkeletonTag key={index} characters={characters} />
            ))}
          </TagList>
          <Greek characters={15} color={color} aria-label="Loading contact name" />
          <Greek characters={25} color={color} aria-label="Loading contact address" />
          <Greek characters={20} color={color} aria-label="Loading appointment details" />
        </Stack>
      </Card>
    </View>
  );
}
