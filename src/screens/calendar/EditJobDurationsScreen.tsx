import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTradespersonJobTypes } from '@/api/generated/TradespersonJobTypes';
import { UpdateJobTypeDocument } from '@/api/generated/UpdateJobType';
import { jobTypeLabels } from '@/api/jobTypes';
import { useParseQuery } from '@/api/queryResults';
import type { TradespersonJobTypes } from '@/api/types';
import { useIsMounted } from '@/core/react/hooks';
import { activeRouteName } from '@/core/stores';
import { useWrite } from '@/core/writes/useWrite';
import { calculateDurationLabel, DEFAULT_DURATION } from '@/jobs/durations/duration';
import { DurationFields } from '@/jobs/durations/DurationFields';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { FormModal } from '@/ui/kit/FormModal';
import { MenuList } from '@/ui/kit/MenuList';
import { theme } from '@/ui/theme';

/** How long each kind of job usually takes this engineer. */
export function EditJobDurationsScreen() {
  const jobTypes = useParseQuery(useTradespersonJobTypes(), toDurationRows);
  const [edited, setEdited] = useState<DurationRow>();
  const [isOpen, setIsOpen] = useState(false);

  const open = (row: DurationRow) => {
    setEdited(row);
    setIsOpen(true);
  };
  return (
    <Screen
      title="Job Durations"
      back={{ accessibilityLabel: 'Back to settings' }}
      query={jobTypes}
      failure="Failed to load job types"
      scrollTestID="job-durations-screen"
    >
      {(rows) => (
        <View style={styles.list}>
          <MenuList>
            {rows.map((row) => (
              <MenuList.Item
                key={row.id}
                testID={`job-type-for-duration-${row.label}`}
                value={calculateDurationLabel(row.duration)}
                iconRight="arrowRight"
                onPress={() => open(row)}
              >
                {row.label}
              </MenuList.Item>
            ))}
          </MenuList>
          {edited && (
            <DurationModal row={edited} isVisible={isOpen} dismiss={() => setIsOpen(false)} />
          )}
        </View>
      )}
    </Screen>
  );
}

type Props = { row: DurationRow; isVisible: boolean; dismiss(): void };

/** The usual duration of one job type. */
const DurationModal = ({ row, isVisible, dismiss }: Props) => (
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
    // Closed on a slow connection, the sheet may show another type by now.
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

/** The engineer's job types that have a label, with their usual duration in minutes. */
const toDurationRows = (data?: TradespersonJobTypes) =>
  (data?.tradesperson?.jobTypes ?? []).flatMap((type) => {
    const label = (jobTypeLabels as Record<string, string | undefined>)[type?.name ?? ''];
    return type?.id && label ? [{ id: type.id, label, duration: type.duration ?? 0 }] : [];
  });

type DurationRow = ReturnType<typeof toDurationRows>[number];

const styles = StyleSheet.create({
  list: { padding: theme.tokens.space[3] },
});
