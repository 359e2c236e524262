import { useState } from 'react';
import { useEffectOnce } from '@/core/react/hooks';
import { format, formatISO, parseISO } from '@/core/time/dates';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { now } from '@/device/clock';
import { storage } from '@/device/storage';
import { ActionCard } from '@/ui/kit/ActionCard';
import { CTAButton } from '@/ui/kit/CTAButton';
import { DatePicker } from '@/ui/kit/DatePicker';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';

type StoredDate = {
  /** In the phone's storage. */
  key: string;
  label: string;
  /** On the buttons. */
  name: string;
};

const getDateString = (date: string | Date) =>
  format(typeof date === 'string' ? parseISO(date) : date, 'EEE d MMM hh:mm a');

/** Shows, clears and sets dates that the app keeps, so that nobody waits days to try what depends on them. */
export function StoredDates({ dates }: { dates: StoredDate[] }) {
  const [chosen, setChosen] = useState(now);
  const [isChoosing, setChoosing] = useState(false);
  const [read, , values = []] = useAsyncAction(
    () => Promise.all(dates.map(({ key }) => storage.read(key))),
    { again: true },
  );
  useEffectOnce(() => void read());
  const [change] = useAsyncAction(async (keys: string[], date?: Date) => {
    for (const key of keys)
      await (date ? storage.write(key, formatISO(date)) : storage.remove(key));
    await read();
  });

  return (
    <>
      <Heading3>Current values</Heading3>
      {dates.map(({ key, label }, index) => (
        <P key={key}>
          {label}: {values[index] && getDateString(values[index])}
        </P>
      ))}
      <CTAButton variant="secondary" onPress={() => void read()}>
        Refresh current values
      </CTAButton>
      {dates.length > 1 && (
        <CTAButton onPress={() => void change(dates.map(({ key }) => key))}>
          Clear all Storage
        </CTAButton>
      )}
      {dates.map(({ key, name }) => (
        <CTAButton key={key} onPress={() => void change([key])}>{`Clear ${name}`}</CTAButton>
      ))}

      <Heading3>Set specific date and time</Heading3>
      <ActionCard
        testID="date-input-button"
        title="Selected date and time"
        label={getDateString(chosen)}
        icon="calendar"
        boldLabel={false}
        applyBorderRadiusTop
        applyBorderRadiusBottom
        onPress={() => setChoosing(true)}
      />
      <DatePicker
        mode="datetime"
        isVisible={isChoosing}
        date={chosen}
        onCancel={() => setChoosing(false)}
        onConfirm={(date) => {
          setChoosing(false);
          setChosen(date);
        }}
      />
      {dates.map(({ key, name }) => (
        <CTAButton key={key} onPress={() => void change([key], chosen)}>{`Set ${name}`}</CTAButton>
      ))}
    </>
  );
}
