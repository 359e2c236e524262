import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Picker } from '@/ui/kit/Picker';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { theme, type MessageColorKey } from '@/ui/theme';
import {
  changeStart,
  DURATION_HOURS,
  QUARTERS,
  START_HOURS,
  START_LABELS,
  type Start,
} from './durationForm';

/** The white box of a duration sheet: rows that tell what is set, over the pickers that set it. */
export const DurationFields = ({ children }: { children: ReactNode }) => (
  <View style={styles.box}>
    <Stack dividers>{children}</Stack>
  </View>
);

type RowProps = {
  caption: string;
  value: string;
  color?: MessageColorKey;
  /** Unfolds the row's pickers. */
  onPress?(): void;
  isOpen?: boolean;
  testID?: string;
};

DurationFields.Row = function Row({ caption, value, color = 'action', isOpen, ...row }: RowProps) {
  return (
    <PressableOpacity {...row} disabled={!row.onPress} aria-expanded={isOpen}>
      <Inline spreadItems align="center" style={styles.row}>
        <P size={1} textTransform="uppercase">
          {caption}
        </P>
        <P color={color}>{value}</P>
      </Inline>
    </PressableOpacity>
  );
};

const hourItems = DURATION_HOURS.map((value) => ({ value, label: `${value} h` }));
const minuteItems = QUARTERS.map((value) => ({ value, label: `${value} m` }));

type PickerProps = {
  /** Minutes. */
  duration: number;
  onChange(duration: number): void;
  hoursTestID: string;
  minutesTestID: string;
};

DurationFields.Picker = function DurationPicker(props: PickerProps) {
  const { duration, onChange, hoursTestID, minutesTestID } = props;
  const minutes = duration % 60;
  const hours = (duration - minutes) / 60;
  return (
    <Inline>
      <Picker
        label="Hours"
        testID={hoursTestID}
        items={hourItems}
        value={hours}
        onChange={(value) => onChange(value * 60 + minutes)}
      />
      <Picker
        label="Minutes"
        testID={minutesTestID}
        items={minuteItems}
        // A partner's own plan may fall between two quarters.
        value={minutes - (minutes % 15)}
        onChange={(value) => onChange(hours * 60 + value)}
      />
    </Inline>
  );
};

const blank = { value: undefined, label: '' };
const startLabels = ['', ...START_LABELS].map((value) => ({ value, label: value }));
const startHours = [blank, ...START_HOURS.map((value) => ({ value, label: `${value}` }))];
const startMinutes = [
  blank,
  ...QUARTERS.map((value) => ({ value, label: `${value}`.padStart(2, '0') })),
];

type StartProps = { start: Start; onChange(start: Start): void };

/** "at", 9, 30: each part keeps the others in step. */
export function StartPicker({ start, onChange }: StartProps) {
  const change = (part: Partial<Start>) => onChange(changeStart(start, part));
  return (
    <Inline>
      <Picker
        label="Before, at or after"
        items={startLabels}
        value={start.startLabel}
        onChange={(startLabel) => change({ startLabel })}
      />
      <Picker
        label="Hour"
        testID="start-time-hour-picker"
        items={startHours}
        value={start.hour}
        onChange={(hour) => change({ hour })}
      />
      <Picker
        label="Minute"
        testID="start-time-min-picker"
        items={startMinutes}
        value={start.minute}
        onChange={(minute) => change({ minute })}
      />
    </Inline>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  box: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.background.white },
  row: { minHeight: space[12], paddingHorizontal: space[4] },
});
