import { View } from 'react-native';
import { action, Content, Story, type StorySet } from '@/ui/catalogue';
import { ActionList } from './ActionList';
import { Card } from './Card';
import { Margin } from './layout';
import { Stack } from './Stack';

const logged = (label: string, logAs = label) => ({ label, onPress: action(logAs) });

export default {
  Standalone: () => (
    <View>
      <Story title="Simple">
        <ActionList actions={[logged('Action 1'), logged('Action 2')]} />
      </Story>
      <Story title="Icons and colours">
        <ActionList
          actions={[
            { ...logged('Action 1'), icon: 'calendar', color: 'action' },
            { ...logged('Action 2'), icon: 'phone', color: 'black' },
            { ...logged('Action 3'), icon: 'robot', color: 'error' },
          ]}
        />
      </Story>
      <Story title="Overflow">
        <ActionList
          actions={[
            { ...logged('Book'), icon: 'calendar' },
            { ...logged('Autobook'), icon: 'robot' },
            { ...logged('No Access', 'No access'), icon: 'phone' },
            { ...logged('Decline'), icon: 'cross' },
          ]}
        />
      </Story>
      <Story title="Overflow more">
        <ActionList actions={[1, 2, 3, 4, 5, 6, 7, 8].map((n) => logged(`Action ${n}`))} />
      </Story>
      <Story title="Loading">
        <ActionList
          actions={[
            { ...logged('Book'), icon: 'calendar' },
            { ...logged('Decline'), icon: 'cross', busy: true },
          ]}
        />
      </Story>
    </View>
  ),
  'With Card': () => (
    <Story title="Simple">
      <Card>
        <Stack dividers>
          <Stack spaceBetween={3} spaceAfter={3}>
            <Content />
            <Content />
          </Stack>
          <Margin top={3}>
            <ActionList
              actions={[
                { label: 'Book', icon: 'calendar' },
                { label: 'Decline', icon: 'cross' },
              ]}
            />
          </Margin>
        </Stack>
      </Card>
    </Story>
  ),
} satisfies StorySet;
