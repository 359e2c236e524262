import { useSelection } from '@/core/lists/useSelection';
import { action, Story, useKnob, type StorySet } from '@/ui/catalogue';
import { BulkActionPanel } from './BulkActionPanel';
import { Card } from './Card';
import { P } from './P';
import { Selectable } from './Selectable';
import { Stack } from './Stack';

const cards = ['Boiler service', 'Leaking tap', 'Rewiring', 'Can’t be selected'];

function Standard() {
  const isSelecting = useKnob('selecting', true);
  const selection = useSelection(cards);
  return (
    <Story title="Cards and what can be done with them">
      <Stack spaceBetween={2}>
        {cards.map((card, index) => (
          <Selectable
            key={card}
            visible={isSelecting}
            selected={selection.isSelected(card)}
            disabled={index === 3}
            onPress={() => selection.toggle(card)}
            accessibilityLabel={`Select ${card}`}
          >
            <Card onPress={action(card)}>
              <P>{card}</P>
            </Card>
          </Selectable>
        ))}
      </Stack>
      <BulkActionPanel
        selectedCount={selection.ids.length}
        actions={[
          { title: 'Clear', onAction: selection.clear, isVisible: selection.ids.length > 0 },
          { title: 'Send', onAction: action('Send') },
        ]}
      />
    </Story>
  );
}

export default { Standard } satisfies StorySet;
