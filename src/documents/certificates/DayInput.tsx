import { useState } from 'react';
import { formatDate, formatISODay, parseISO } from '@/core/time/dates';
import { ActionCard } from '@/ui/kit/ActionCard';
import { DatePicker } from '@/ui/kit/DatePicker';

type Props = {
  title: string;
  /** "2026-02-05". */
  value?: string | null;
  onChange(day: string): void;
  /** On which the picker opens while there is no value. */
  suggested?: string;
  earliest?: string;
  pickerTestID: string;
};

/** A day that stands on a certificate. */
export function DayInput({ title, value, onChange, suggested, earliest, pickerTestID }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  return (
    <>
      <ActionCard
        title={title}
        label={formatDate(value)}
        boldLabel={false}
        placeholder="Tap to choose a date"
        icon="calendar"
        onPress={() => setIsPicking(true)}
        testID="date-of-check-input"
      />
      <DatePicker
        isVisible={isPicking}
        date={parseISO(value || suggested || '')}
        earliest={earliest ? parseISO(earliest) : undefined}
        onConfirm={(date) => {
          onChange(formatISODay(date));
          setIsPicking(false);
        }}
        onCancel={() => setIsPicking(false)}
        testID={pickerTestID}
      />
    </>
  );
}
