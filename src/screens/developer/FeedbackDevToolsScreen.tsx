import { useState } from 'react';
import { useGetFeedback } from '@/api/generated/GetFeedback';
import { RecordFeedbackActivityDocument } from '@/api/generated/RecordFeedbackActivity';
import { RemoveFeedbackActivityDocument } from '@/api/generated/RemoveFeedbackActivity';
import { usePullToRefreshQuery } from '@/api/pullToRefresh';
import { useParseQuery } from '@/api/queryResults';
import type { GetFeedback } from '@/api/types';
import { useObservedState } from '@/core/react/observe';
import { feedbackDevToolsConfigStore } from '@/core/stores';
import { useWrite } from '@/core/writes/useWrite';
import { CenteredMessage } from '@/ui/frame/CenteredMessage';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading2, Heading3 } from '@/ui/kit/Heading';
import { Inline } from '@/ui/kit/Inline';
import { Input } from '@/ui/kit/Input';
import { P } from '@/ui/kit/P';
import { ActivityList } from './ActivityList';
import { StateWord, ToolPage } from './ToolPage';

/** What decides whether the engineer is asked for feedback, and ways to be asked at once. */
export function FeedbackDevToolsScreen() {
  const query = useGetFeedback();
  const [key, setKey] = useState('');
  const [write, isDeleting] = useWrite(RemoveFeedbackActivityDocument, {
    failure: 'Feedback removal failed',
    refetch: ['GetFeedback'],
  });
  const remove = (ids: string[]) => write({ ids });
  const [trigger, isTriggering] = useWrite(RecordFeedbackActivityDocument, {
    success: 'Feedback triggered',
    failure: 'There was an error cancelling this feedback',
  });
  const isIgnoringBlocks = useObservedState(feedbackDevToolsConfigStore).ignoreBlockingFeedback;

  return (
    <ToolPage
      query={useParseQuery(query, toView)}
      failure="Failed to load feedback"
      refresh={usePullToRefreshQuery(query)}
    >
      {({ activity, blocked, paused }) => (
        <>
          <Overrides />
          {blocked && !isIgnoringBlocks ? (
            <StateWord label="Feedback is" color="error">
              Blocked - feedback recently completed
            </StateWord>
          ) : (
            <StateWord label="Feedback is" color="success">
              Allowed
            </StateWord>
          )}

          <Heading3>Trigger Feedback</Heading3>
          <Input
            label="feedback Key"
            value={key}
            onValueChange={setKey}
            autoCapitalize="none"
            autoCorrect={false}
          />
          <CTAButton
            busy={isTriggering}
            onPress={() => void trigger({ feedback: [{ key, complete: false }] })}
          >
            Trigger/Create Feedback Entry
          </CTAButton>
          <Heading2>Paused list: {paused}</Heading2>

          {activity.length === 0 ? (
            <CenteredMessage>No Feedback Triggered</CenteredMessage>
          ) : (
            <>
              <P>
                Undefined Feedback is requested if not blocked and noDelay=true is passed into
                useSetFeedback
              </P>
              <ActivityList
                title="Active Feedback - request if not blocked"
                activities={activity.filter(({ requestFeedback }) => requestFeedback)}
                remove={remove}
                renderState={renderState}
              />
              <ActivityList
                title="Inactive Feedback - will not be requested"
                activities={activity.filter(({ requestFeedback }) => !requestFeedback)}
                remove={remove}
                renderState={renderState}
              />
              <CTAButton
                variant="secondary"
                busy={isDeleting}
                onPress={() => void remove(activity.map(({ id }) => id))}
              >
                Delete All
              </CTAButton>
            </>
          )}
        </>
      )}
    </ToolPage>
  );
}

function toView({ tradesperson }: GetFeedback) {
  const { activity, blocked, pausedList } = tradesperson?.feedback ?? {};
  return {
    activity: (activity ?? []).flatMap((each) => each ?? []),
    blocked,
    paused: pausedList?.join(', ') || 'none',
  };
}

type Activity = ReturnType<typeof toView>['activity'][number];

const renderState = ({ completedAt, delay, feedbackGiven }: Activity) => (
  <Inline spaceBetween={2}>
    {completedAt ? <P color="warning">COMPLETED</P> : delay && <P color="warning">DELAYED</P>}
    {feedbackGiven && <P color="success">GIVEN</P>}
  </Inline>
);

const switches = [
  {
    name: 'skipDelay',
    label: 'Delays are',
    on: 'Skipped',
    turnOn: 'Skip All Delays',
    turnOff: 'Restore Default Delays',
  },
  {
    name: 'ignoreBlockingFeedback',
    label: 'Blocking is',
    on: 'Ignored',
    turnOn: 'Ignore Blocking Feedback',
    turnOff: 'Restore Default Blocking Behaviour',
  },
  {
    name: 'forceRequestAllFeedback',
    label: 'Feedback logic is',
    on: 'Always request',
    turnOn: 'Always Request All Feedback',
    turnOff: 'Restore Feedback Logic',
  },
] as const;

/** They hold until the app starts again. */
function Overrides() {
  const config = useObservedState(feedbackDevToolsConfigStore);
  return (
    <>
      <Heading2>Override Default behaviour</Heading2>
      {switches.map(({ name, label, on }) => (
        <StateWord key={name} label={label} color={config[name] ? 'error' : 'success'}>
          {config[name] ? on : 'Default'}
        </StateWord>
      ))}
      {switches.map(({ name, turnOn, turnOff }) => (
        <CTAButton
          key={name}
          variant={config[name] ? 'primary' : 'destructive'}
          onPress={() => void feedbackDevToolsConfigStore({ ...config, [name]: !config[name] })}
        >
          {config[name] ? turnOff : turnOn}
        </CTAButton>
      ))}
    </>
  );
}
