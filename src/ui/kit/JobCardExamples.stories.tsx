import { action, Story, type StorySet } from '@/ui/catalogue';
import { ActionList } from './ActionList';
import { Card } from './Card';
import { Inline } from './Inline';
import { Margin } from './layout';
import { P, Strong } from './P';
import { Stack } from './Stack';
import { SummaryItem } from './SummaryItem';
import { SkeletonTag, TagList, TagPill } from './Tag';
import { TextLink } from './TextLink';

/** Whole job cards, laid out from the kit's pieces. */
export default {
  Autobooked: () => (
    <Card>
      <Stack spaceBetween={4} dividers>
        <Stack spaceBetween={2}>
          <TagList>
            <TagPill title="Tag 1" color="green" />
            <TagPill title="Boiler Service" color="blue" />
            <SkeletonTag characters={4} />
          </TagList>
          <P>Grace Okafor</P>
          <P color="dark">
            {'Flat 2, Mill House\n9 Station Road\n'}
            <Strong color="black">Leeds LS1 4DY</Strong>
          </P>
        </Stack>
        <SummaryItem label="Sent to autobook">
          <P>Yesterday</P>
        </SummaryItem>
        <ActionList
          actions={[
            { label: 'Book', icon: 'calendar', color: 'action', onPress: action('book') },
            { label: 'Decline', icon: 'cross', color: 'error', onPress: action('decline') },
          ]}
        />
      </Stack>
    </Card>
  ),
  'Private job details': () => (
    <Story title="Using Card and ActionList">
      <Card>
        <Stack dividers>
          <Stack spaceBetween={2} spaceAfter={3}>
            <Inline spreadItems>
              <TagList>
                <TagPill title="#123-456-78" color="grey" />
                <TagPill title="Private" color="purple" />
              </TagList>
              <TextLink onPress={action('edit')}>
                <Strong>EDIT</Strong>
              </TextLink>
            </Inline>
            <P>Daniel Reed</P>
            <P>{'27 Orchard Lane\nYork YO1 7HB'}</P>
          </Stack>
          <Margin top={4}>
            <ActionList
              actions={[
                { label: 'Call', icon: 'phone', color: 'action', onPress: action('call') },
                { label: 'SMS', icon: 'sms', color: 'action', onPress: action('action') },
              ]}
            />
          </Margin>
        </Stack>
      </Card>
    </Story>
  ),
} satisfies StorySet;
