import { useState } from 'react';
import { formatDate, parseISO } from '@/core/time/dates';
import { ActionCard } from '@/ui/kit/ActionCard';
import { DatePicker } from '@/ui/kit/DatePicker';

type Props = {
  title: string;
  /** A day, or a moment of it, as the gateway writes them. */
  value?: string | null;
  onChange(date: Date): void;
  /** On which the picker opens while there is no value. */
  suggested?: string;
  earliest?: string;
  testID: string;
  pickerTestID?: string;
};

/** A day that stands on a document. */
export function DateInput({ title, value, onChange, suggested, earliest, ...ids }: Props) {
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
        testID={ids.testID}
      />
      <DatePicker
        isVisible={isPicking}
        date={parseISO(value || suggested || '')}
        earliest={earliest ? parseISO(earliest) : undefined}
        onConfirm={(date) => {
          onChange(date);
          setIsPicking(false);
        }}
        onCancel={() => setIsPicking(false)}
        testID={ids.pickerTestID}
      />
    </>
  );
}
