import { useState } from 'react';
import { View } from 'react-native';
import { Story, type StorySet } from '@/ui/catalogue';
import { Stack } from '@/ui/kit/Stack';
import { ListOption } from './ListOption';

export default { Standard } satisfies StorySet;

function Standard() {
  const [selected, setSelected] = useState(1);
  return (
    <Story title="Default">
      <View role="radiogroup" aria-label="Options">
        <Stack dividers>
          {[1, 2, 3, 4, 5].map((n) => (
            <ListOption
              key={n}
              title={`Title: ${n}`}
              label={`Label ${n}`}
              isSelected={n === selected}
              onPress={() => setSelected(n)}
            />
          ))}
        </Stack>
      </View>
    </Story>
  );
}
