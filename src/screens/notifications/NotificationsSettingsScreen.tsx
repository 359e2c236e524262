import type { ApolloClient } from '@apollo/client';
import { StyleSheet, View } from 'react-native';
import {
  GetNotificationsSettingsDocument,
  useGetNotificationsSettings,
} from '@/api/generated/GetNotificationsSettings';
import { UpdateNotificationSettingsDocument } from '@/api/generated/UpdateNotificationSettings';
import { useParseQuery } from '@/api/queryResults';
import type { GetNotificationsSettings, UpdateNotificationSettingsVariables } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { fetchNow } from '@/core/data/refetch';
import { nextReconnect } from '@/core/data/useReconnect';
import { isSame } from '@/core/drafts/rebase';
import type { Before } from '@/core/drafts/unanswered';
import { useSwitch } from '@/core/writes/useSwitch';
import { FailureGuard, QueryContent } from '@/ui/frame/QueryContent';
import { Screen } from '@/ui/frame/Screen';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { Micro } from '@/ui/kit/Micro';
import { ModalInfoBanner } from '@/ui/kit/ModalInfoBanner';
import { P, Strong } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';

const toTopics = ({ tradesperson }: GetNotificationsSettings) =>
  tradesperson?.notificationsSettings ?? [];

type Topic = ReturnType<typeof toTopics>[number];

const channels = [
  { type: 'email', field: 'emailEnabled', icon: 'email' },
  { type: 'push', field: 'pushEnabled', icon: 'mobile' },
] as const;

type Channel = (typeof channels)[number];

/** What the gateway tells the engineer of, and by which way. */
export function NotificationsSettingsScreen() {
  const topics = useParseQuery(useGetNotificationsSettings(), toTopics);
  const failure = 'Failed to load settings';
  return (
    <Screen title="Notifications Settings" back>
      <View style={styles.page}>
        <View style={styles.topics}>
          <FailureGuard query={topics} failure={failure}>
            <QueryContent query={topics} failure={failure}>
              {(known) => <TopicList topics={known} />}
            </QueryContent>
          </FailureGuard>
        </View>
        <ModalInfoBanner infoBannerItems={[note]} />
      </View>
    </Screen>
  );
}

const note = {
  icon: 'info',
  color: 'action',
  labelNode: (
    <P color="dark">
      <Strong>Note:</Strong> We&apos;ll continue sending SMS and emails for BWC Callouts
    </P>
  ),
} as const;

const TopicList = ({ topics }: { topics: Topic[] }) => (
  <View style={styles.list}>
    <View style={[styles.row, styles.heading]}>
      <Micro color="dark" style={styles.topic}>
        Description
      </Micro>
      {channels.map(({ type }) => (
        <Micro key={type} color="dark" align="center" style={styles.column}>
          {type}
        </Micro>
      ))}
    </View>
    {topics.map((topic) => (
      <NotificationSettingRow key={topic.id} topic={topic} />
    ))}
  </View>
);

function NotificationSettingRow({ topic }: { topic: Topic }) {
  const client = useDataClient();
  // A failed switch goes back to what the gateway has, and says no more.
  const write = useSwitch(UpdateNotificationSettingsDocument, {
    optimistic: ({ input }) => ({ updateNotificationSettings: { ...topic, ...input } }),
    findMade: findSwitched,
    onFailed(error) {
      // Nobody knows yet what the gateway has.
      if (isUnanswered(error))
        nextReconnect()
          .then(() => fetchTopics(client))
          .catch(() => {});
    },
  });
  const toggle = ({ field }: Channel) =>
    void write({ input: { id: topic.id, [field]: !topic[field] } });

  return (
    <Card style={styles.row} testID="setting-row">
      <P style={[styles.topic, styles.name]}>{topic.displayName}</P>
      {channels.map((channel) => (
        <ToggleSettingButton
          key={channel.type}
          topic={topic}
          channel={channel}
          onPress={() => toggle(channel)}
        />
      ))}
    </Card>
  );
}

/** The list shows it, too. */
async function fetchTopics(client: ApolloClient) {
  await fetchNow(client, GetNotificationsSettingsDocument, {});
  // Its own answer has what a switch shows ahead.
  return toTopics(client.readQuery({ query: GetNotificationsSettingsDocument }) ?? {});
}

/** After a lost answer: the topic, if the gateway has it as it was to be. */
async function findSwitched(
  { input }: UpdateNotificationSettingsVariables,
  _before: Before,
  client: ApolloClient,
) {
  const topic = (await fetchTopics(client)).find(({ id }) => id === input.id);
  return topic && isSame({ ...topic, ...input }, topic)
    ? { updateNotificationSettings: topic }
    : undefined;
}

type SwitchProps = { topic: Topic; channel: Channel; onPress(): void };

function ToggleSettingButton({ topic, channel: { type, field, icon }, onPress }: SwitchProps) {
  const isOn = topic[field];
  if (typeof isOn !== 'boolean')
    return (
      <View style={[styles.column, styles.channel]}>
        <Icon name={icon} removeColor />
      </View>
    );
  return (
    <PressableOpacity
      role="switch"
      aria-checked={isOn}
      aria-label={`${topic.displayName}, ${type}`}
      testID={`${type}-setting`}
      onPress={onPress}
      style={[styles.column, styles.channel]}
    >
      <Icon name={icon} color={isOn ? 'action' : 'disabled'} />
    </PressableOpacity>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  page: { gap: space[3], paddingHorizontal: space[3] },
  // Room for a failure's message.
  topics: { minHeight: 240 },
  list: { gap: space[1] },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 0, paddingRight: 0 },
  heading: { paddingLeft: space[4] },
  topic: { flex: 1 },
  name: { paddingVertical: space[3], paddingRight: space[2] },
  column: { width: 64 },
  channel: {
    minHeight: 48,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: 2,
    borderColor: colors.message.lightOld,
  },
});
