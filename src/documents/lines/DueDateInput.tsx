import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { format, parseISO } from '@/core/time/dates';
import { PageSheet } from '@/ui/frame/PageSheet';
import { ActionCard } from '@/ui/kit/ActionCard';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { describeDays, dueDateChoices, getDaysToPay, getDueDateLabel, toDueDate } from './dueDate';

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

type ListOptionProps = {
  title: string;
  label: string;
  isSelected: boolean;
  onPress(): void;
  testID: string;
};

const ListOption = ({ title, label, isSelected, onPress, testID }: ListOptionProps) => (
  <PressableOpacity
    role="radio"
    aria-checked={isSelected}
    onPress={onPress}
    testID={testID}
    style={styles.option}
  >
    <P weight={isSelected ? '700' : undefined}>{title}</P>
    <P size={1} color="dark">
      {label}
    </P>
  </PressableOpacity>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  option: { padding: space[4], backgroundColor: colors.background.white },
});
