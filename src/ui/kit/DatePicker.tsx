import DateTimePicker from '@react-native-community/datetimepicker';
import type { ReactNode } from 'react';
import { fromPhoneDate, toPhoneDate } from '@/device/clock';
import { DateSheet, type DatePickerProps } from './DateSheet';

/** Asks for a date over the screen. */
export function DatePicker({
  mode = 'date',
  testID = 'date-picker',
  earliest,
  ...sheet
}: DatePickerProps): ReactNode {
  return (
    <DateSheet {...sheet}>
      {(date, setDate) => (
        <DateTimePicker
          testID={testID}
          value={toPhoneDate(date)}
          mode={mode}
          minimumDate={earliest && toPhoneDate(earliest)}
          display="inline"
          onValueChange={(_, picked) => setDate(fromPhoneDate(picked))}
        />
      )}
    </DateSheet>
  );
}
