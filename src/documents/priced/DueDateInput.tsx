import { useState } from 'react';
import { View } from 'react-native';
import { format, parseISO } from '@/core/time/dates';
import { PageSheet } from '@/ui/frame/PageSheet';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Stack } from '@/ui/kit/Stack';
import { describeDays, dueDateChoices, getDaysToPay, getDueDateLabel, toDueDate } from './dueDate';
import { ListOption } from './ListOption';

type Props = { invoicedAt: string; dueDate: string; onChange(dueDate: string): void };

/** By when the customer is to pay. */
export function DueDateInput({ onChange, ...dates }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const { invoicedAt } = dates;
  return (
    <>
      <ActionCard
        title="Due Date"
        label={getDueDateLabel(dates)}
        placeholder="Same day"
        boldLabel={false}
        icon="calendar"
        onPress={() => setIsOpen(true)}
        testID="due-date-input"
      />
      {isOpen && (
        <PageSheet title="Select Due Date" onClose={() => setIsOpen(false)} testID="due-date-modal">
          <View role="radiogroup" aria-label="Select Due Date">
            <Stack dividers>
              {dueDateChoices.map((days) => (
                <ListOption
                  key={days}
                  title={describeDays(days)}
                  label={format(parseISO(toDueDate(invoicedAt, days)), 'd MMM')}
                  isSelected={days === getDaysToPay(dates)}
                  onPress={() => {
                    onChange(toDueDate(invoicedAt, days));
                    setIsOpen(false);
                  }}
                  testID={`due-date-option-${days}`}
                />
              ))}
            </Stack>
          </View>
        </PageSheet>
      )}
    </>
  );
}
