import { useState } from 'react';
import { Pressable, ScrollView, Text } from 'react-native';
import type { StorySet, StoryTools } from './storySet';

const tools: StoryTools = {
  action: (name) => () => console.log(name),
  text: (_name, initial) => initial,
  boolean: (_name, initial) => initial,
  number: (_name, initial) => initial,
  select: (_name, _options, initial) => initial,
};

export function Catalogue({ sets }: { sets: StorySet[] }) {
  const [open, setOpen] = useState<{ set: StorySet; story: string }>();
  const Story = open?.set.stories[open.story];
  if (open && Story)
    return (
      <ScrollView>
        <Text onPress={() => setOpen(undefined)}>{open.set.name}</Text>
        <Story {...tools} />
      </ScrollView>
    );
  return (
    <ScrollView>
      {sets.map((set) =>
        Object.keys(set.stories).map((story) => (
          <Pressable key={set.name + story} onPress={() => setOpen({ set, story })}>
            <Text>
              {set.name}: {story}
            </Text>
          </Pressable>
        )),
      )}
    </ScrollView>
  );
}
