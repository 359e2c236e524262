import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect } from 'react';
import { useUpdatingRef } from '@/core/react/hooks';
import { fromPhoneDate, toPhoneDate } from '@/device/clock';
import { orToday, type DatePickerProps } from './DateSheet';

/** Android has dialogs of its own, and none for both: it asks for the day, then for the time. */
export const DatePicker: typeof import('./DatePicker').DatePicker = (props: DatePickerProps) => {
  const { isVisible } = props;
  const latest = useUpdatingRef(props);

  useEffect(() => {
    if (!isVisible) return;
    const { earliest } = latest.current;
    const ask = (mode: 'date' | 'time', value: Date, onAnswer: (picked: Date) => void) =>
      DateTimePickerAndroid.open({
        mode,
        value: toPhoneDate(value),
        is24Hour: true,
        minimumDate: earliest && toPhoneDate(earliest),
        onValueChange: (_, picked) => onAnswer(fromPhoneDate(picked)),
        onDismiss: () => latest.current.onCancel(),
      });
    const confirm = (picked: Date) => latest.current.onConfirm(picked);

    ask('date', orToday(latest.current.date), (day) =>
      latest.current.mode === 'datetime' ? ask('time', day, confirm) : confirm(day),
    );
  }, [isVisible, latest]);

  return null;
};
