import { useState } from 'react';
import { UpdateJobDurationAndStartTimeDocument } from '@/api/generated/UpdateJobDurationAndStartTime';
import { useDataClient } from '@/core/data/client';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import { useEffectOnce, useIsMounted } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { inTime } from '@/core/writes/inTime';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useChange } from '@/core/writes/useWrite';
import { now } from '@/device/clock';
import { CTAButton } from '@/ui/kit/CTAButton';
import { FormModal } from '@/ui/kit/FormModal';
import { Notification } from '@/ui/kit/Notification';
import type { JobSheetProps } from '../actions/ContactSheets';
import { refreshJob } from '../actions/jobWrites';
import { getAgreedStart } from '../bookingTime';
import type { JobView } from '../jobView';
import { calculateDurationLabel, useGetJobTypes } from './duration';
import { toOpenedEvent, toSavedEvent } from './durationEvents';
import { DurationFields, StartPicker } from './DurationFields';
import {
  emptyStart,
  formatStart,
  toDurationInput,
  toStart,
  type DurationFormMode,
  type Planned,
  type Start,
} from './durationForm';

const TITLES: Record<DurationFormMode, string> = {
  'duration-and-start-time': 'Set Duration & Start time',
  duration: 'Set Duration',
  'start-time': 'Set Start time',
};

const failure = 'Could not update the job duration and start time';

type Props = JobSheetProps & { mode?: DurationFormMode };

/** How long a job takes, and when the engineer has promised to start. */
export function DurationAndStartTimeModal({
  view,
  mode = 'duration-and-start-time',
  isVisible,
  dismiss,
}: Props) {
  // What the form loses when it closes: a start that was chosen and not saved.
  const [unsaved, setUnsaved] = useState(emptyStart);
  return (
    <FormModal
      header={TITLES[mode]}
      isVisible={isVisible}
      onDismiss={dismiss}
      dismissOnPress={false}
      isScrollable={false}
      dividers={false}
    >
      <Form view={view} mode={mode} unsaved={unsaved} setUnsaved={setUnsaved} dismiss={dismiss} />
    </FormModal>
  );
}

type FormProps = {
  view: JobView;
  mode: DurationFormMode;
  unsaved: Start;
  setUnsaved(start: Start): void;
  dismiss(): void;
};

function Form({ view, mode, unsaved, setUnsaved, dismiss }: FormProps) {
  const { job, fulfillmentWindow } = view;
  const typeDuration = useGetJobTypes().getJobTypeDuration(job.type?.name);
  const [duration = job.duration || typeDuration, setDuration] = useState<number>();
  const [start, setStart] = useState(() =>
    toStart(getAgreedStart(job, fulfillmentWindow), unsaved),
  );
  const [open, setOpen] = useState(mode === 'start-time' ? 'start' : 'duration');
  const [openedAt] = useState(now);
  const isOpen = useIsMounted();
  useEffectOnce(() => trackEvent(...toOpenedEvent(mode, job)));

  const client = useDataClient();
  const tellFailure = useTellFailure();
  const [change] = useChange(UpdateJobDurationAndStartTimeDocument, {
    success: mode === 'duration-and-start-time' ? undefined : 'Job successfully updated',
    failure,
    // On a slow connection, the sheet may have been closed and opened again meanwhile.
    onDone: () => isOpen.current && dismiss(),
  });

  const toInput = (planned: Planned) =>
    toDurationInput(mode, { ...start, duration }, planned, typeDuration);
  const input = toInput(job);
  const isOutside = input.startTime && !getAgreedStart(input, fulfillmentWindow).startTime;
  async function read() {
    if (mode === 'duration-and-start-time') return { id: job.id, input };
    // What the form doesn't show may have been saved since, or on another device.
    const stored = (await inTime(refreshJob(job.id, client)))?.job;
    if (!stored) throw new EmptyAnswerError('The job is gone');
    return { id: job.id, input: toInput(stored) };
  }
  const [save, busy] = useAsyncAction(
    async () => {
      const seconds = Math.round((now().getTime() - openedAt.getTime()) / 1000);
      const event = toSavedEvent(mode, job, { input, typeDuration, seconds });
      if (await change(job.id, read)) trackEvent(...event);
    },
    { onError: (error) => tellFailure(error, failure) },
  );

  return (
    <>
      {mode === 'duration' && !job.isPrivateJob && (
        <Notification variant="success" icon="warningNew">
          Only you can see this info.
        </Notification>
      )}
      <DurationFields>
        {mode !== 'start-time' && (
          <DurationFields.Row
            caption="Duration"
            value={calculateDurationLabel(duration)}
            isOpen={open === 'duration'}
            onPress={() => setOpen('duration')}
          />
        )}
        {mode !== 'start-time' && open === 'duration' && (
          <DurationFields.Picker
            duration={duration}
            onChange={setDuration}
            hoursTestID="duration-hours-picker"
            minutesTestID="duration-min-picker"
          />
        )}
        {mode !== 'duration' && (
          <DurationFields.Row
            caption="Start Time"
            value={formatStart(start) || 'Tap to set'}
            color={formatStart(start) ? 'action' : 'mid'}
            isOpen={open === 'start'}
            onPress={() => setOpen('start')}
            testID="tap-to-set-button"
          />
        )}
        {mode !== 'duration' && open === 'start' && (
          <StartPicker
            start={start}
            onChange={(next) => {
              setStart(next);
              setUnsaved(next);
            }}
          />
        )}
      </DurationFields>
      {mode !== 'duration' && isOutside && (
        <Notification variant="warning">
          Outside the booked slot: this start counts once the job is moved.
        </Notification>
      )}
      <CTAButton testID="use-these-times-button" busy={busy} onPress={save}>
        Use these times
      </CTAButton>
    </>
  );
}
