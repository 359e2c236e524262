import { useState } from 'react';
import { UpdateJobDurationAndStartTimeDocument } from '@/api/generated/UpdateJobDurationAndStartTime';
import { useEffectOnce, useIsMounted } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { useWrite } from '@/core/writes/useWrite';
import { now } from '@/device/clock';
import { CTAButton } from '@/ui/kit/CTAButton';
import { FormModal } from '@/ui/kit/FormModal';
import { Notification } from '@/ui/kit/Notification';
import type { JobSheetProps } from '../actions/ContactSheets';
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
  type Start,
} from './durationForm';

const TITLES: Record<DurationFormMode, string> = {
  'duration-and-start-time': 'Set Duration & Start time',
  duration: 'Set Duration',
  'start-time': 'Set Start time',
};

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

  const [write, busy] = useWrite(UpdateJobDurationAndStartTimeDocument, {
    success: mode === 'duration-and-start-time' ? undefined : 'Job successfully updated',
    failure: 'Could not update the job duration and start time',
    // On a slow connection, the sheet may have been closed and opened again meanwhile.
    onDone: () => isOpen.current && dismiss(),
  });

  const input = toDurationInput(mode, { ...start, duration }, job, typeDuration);
  const isOutside = input.startTime && !getAgreedStart(input, fulfillmentWindow).startTime;
  async function save() {
    const seconds = Math.round((now().getTime() - openedAt.getTime()) / 1000);
    const event = toSavedEvent(mode, job, { input, typeDuration, seconds });
    if (await write({ id: job.id, input })) trackEvent(...event);
  }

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
