import { memo } from 'react';
import { useConfiguration } from '@/core/configuration';
import { useNavigation } from '@/core/navigation/useNavigation';
import { format, parseISO } from '@/core/time/dates';
import { ActionList } from '@/ui/kit/ActionList';
import { Card } from '@/ui/kit/Card';
import { Margin } from '@/ui/kit/layout';
import { Micro } from '@/ui/kit/Micro';
import { P, Strong } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import type { FeedItem } from './feed';
import { toMessage } from './message';

type Props = {
  item: FeedItem;
  /** Some texts count the days from here. */
  today: string;
};

export const NotificationCard = memo(function NotificationCard({ item }: Props) {
  const { push } = useNavigation();
  const { dailySlotShape } = useConfiguration();
  const { jobId } = item.context;
  const { text, action } = toMessage(item.context, dailySlotShape);
  const open = action && jobId ? () => push('JobInfo', { jobId }) : undefined;

  return (
    // A screen reader hears the text and finds the button below it: the card is for thumbs.
    <PressableOpacity
      role="article"
      accessible={false}
      tabIndex={-1}
      disabled={!open}
      onPress={open}
      testID="notification-card"
    >
      <Card>
        <P>
          {text.map((run, index) =>
            typeof run === 'string' ? run : <Strong key={index}>{run}</Strong>,
          )}
        </P>
        <Margin top={2}>
          <Micro color="mid">{format(parseISO(item.createdAt), 'HH:mm')}</Micro>
        </Margin>
        {action && open && (
          <Margin top={1}>
            <ActionList
              divider
              actions={[{ label: action, icon: 'visibilityShow', color: 'action', onPress: open }]}
            />
          </Margin>
        )}
      </Card>
    </PressableOpacity>
  );
});
