import { Inline } from '@/ui/kit/Inline';
import { Picker } from '@/ui/kit/Picker';
import { changeStart, QUARTERS, START_HOURS, START_LABELS, type Start } from './durationForm';

const blank = { value: undefined, label: '' };
const labels = ['', ...START_LABELS].map((value) => ({ value, label: value }));
const hours = [blank, ...START_HOURS.map((value) => ({ value, label: `${value}` }))];
const minutes = [
  blank,
  ...QUARTERS.map((value) => ({ value, label: `${value}`.padStart(2, '0') })),
];

type Props = { start: Start; onChange(start: Start): void };

/** "at", 9, 30: each part keeps the others in step. */
export function StartPicker({ start, onChange }: Props) {
  const change = (part: Partial<Start>) => onChange(changeStart(start, part));
  return (
    <Inline>
      <Picker
        label="Before, at or after"
        items={labels}
        value={start.startLabel}
        onChange={(startLabel) => change({ startLabel })}
      />
      <Picker
        label="Hour"
        testID="start-time-hour-picker"
        items={hours}
        value={start.hour}
        onChange={(hour) => change({ hour })}
      />
      <Picker
        label="Minute"
        testID="start-time-min-picker"
        items={minutes}
        value={start.minute}
        onChange={(minute) => change({ minute })}
      />
    </Inline>
  );
}
