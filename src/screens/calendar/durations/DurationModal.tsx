import { useState } from 'react';
import { UpdateJobTypeDocument } from '@/api/generated/UpdateJobType';
import { useIsMounted } from '@/core/react/useIsMounted';
import { activeRouteName } from '@/core/stores';
import { useWrite } from '@/core/writes/useWrite';
import { calculateDurationLabel, DEFAULT_DURATION } from '@/jobs/durations/duration';
import { DurationFields } from '@/jobs/durations/DurationFields';
import { CTAButton } from '@/ui/kit/CTAButton';
import { FormModal } from '@/ui/kit/FormModal';
import type { DurationRow } from './durationRows';

type Props = { row: DurationRow; isVisible: boolean; dismiss(): void };

/** The usual duration of one job type. */
export const DurationModal = ({ row, isVisible, dismiss }: Props) => (
  <FormModal
    header={row.label}
    isVisible={isVisible}
    onDismiss={dismiss}
    dismissOnPress={false}
    dividers={false}
  >
    <Form row={row} dismiss={dismiss} />
  </FormModal>
);

function Form({ row: { id, label, duration: saved }, dismiss }: Omit<Props, 'isVisible'>) {
  const [duration, setDuration] = useState(saved || DEFAULT_DURATION);
  const isOpen = useIsMounted();
  const [save, busy] = useWrite(UpdateJobTypeDocument, {
    success: `${label} job type updated`,
    failure: `Could not update the ${label} job type`,
    event: () => [
      'Default booking duration and time updated',
      { job_type: label, duration, selected_screen_name: activeRouteName() },
    ],
    // Closed on a slow line, the sheet may show another type by now.
    onDone: () => isOpen.current && dismiss(),
  });

  return (
    <>
      <DurationFields>
        <DurationFields.Row caption="Default duration" value={calculateDurationLabel(duration)} />
        <DurationFields.Picker
          duration={duration}
          onChange={setDuration}
          hoursTestID="job-duration-time-picker-hours"
          minutesTestID="job-duration-time-picker-minutes"
        />
      </DurationFields>
      <CTAButton
        testID="job-duration-save-button"
        busy={busy}
        // No job takes no time at all.
        onPress={() => duration > 0 && save({ id, input: { duration } })}
      >
        Save
      </CTAButton>
      <CTAButton variant="destructive" onPress={dismiss}>
        Cancel
      </CTAButton>
    </>
  );
}
