import { useState } from 'react';
import { formatDate, parseISO } from '@/core/time/dates';
import { ActionCard } from '@/ui/kit/ActionCard';
import { DatePicker } from '@/ui/kit/DatePicker';

type Props = {
  title: string;
  /** A moment, as the gateway writes it. */
  value: string;
  onChange(moment: string): void;
};

/** The day that stands on an invoice or a quote. */
export function DocumentDateInput({ title, value, onChange }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  if (!value) return null;
  return (
    <>
      <ActionCard
        title={title}
        label={formatDate(value)}
        boldLabel={false}
        icon="calendar"
        onPress={() => setIsPicking(true)}
        testID="date-input-button"
      />
      <DatePicker
        isVisible={isPicking}
        date={parseISO(value)}
        onConfirm={(date) => {
          onChange(date.toISOString());
          setIsPicking(false);
        }}
        onCancel={() => setIsPicking(false)}
      />
    </>
  );
}
