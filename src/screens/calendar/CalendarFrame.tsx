import { useState, type ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, useWindowDimensions } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { format, isSameDay } from '@/core/time/dates';
import { now } from '@/device/clock';
import { SettingsButton } from '@/ui/connected/SettingsButton';
import { HEADER_TEXT_GROWTH, type HeaderButtonSpec } from '@/ui/frame/HeaderButton';
import { Screen } from '@/ui/frame/Screen';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';
import { InfoAccordion } from './InfoAccordion';
import { MonthNavigator } from './month/MonthNavigator';
import { CurrentWeek } from './week/CurrentWeek';

type Props = { day: Date; selectDay(day: Date): void; children: ReactNode };

/** Which day it is, and the ways to another: today, a month, a week, the date picker. */
export function CalendarFrame({ day, selectDay, children }: Props) {
  const hasDatePicker = useFlag('datePickerModal');
  const isNarrow = useWindowDimensions().width < 360;
  const { navigate } = useNavigation();
  const [isKeyOpen, setKeyOpen] = useState(false);
  const showKey = (isOpen: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setKeyOpen(isOpen);
  };

  // The month matters more than the year.
  const besideButtons = isNarrow ? 'EEE, dd MMM' : 'EEE, dd MMM yyyy';
  const wayToToday = (
    <>
      <SettingsButton />
      <TodayButton isDisabled={isSameDay(day, now())} onPress={() => selectDay(now())} />
    </>
  );
  const actions: HeaderButtonSpec[] = [
    { icon: 'info', accessibilityLabel: 'Colour key', onPress: () => showKey(!isKeyOpen) },
    {
      icon: 'calendar',
      accessibilityLabel: 'Choose a date',
      onPress: () => navigate('SelectDate'),
    },
  ];

  return (
    <Screen
      title={format(day, hasDatePicker ? besideButtons : 'EEEE, dd MMM yyyy')}
      smallTitle
      left={hasDatePicker && wayToToday}
      actions={hasDatePicker ? actions : []}
      body="fixed"
      testID="calendar-screen"
      panel={
        <>
          {isKeyOpen && <InfoAccordion close={() => showKey(false)} />}
          <MonthNavigator selectedDate={day} onSelectMonth={selectDay} />
          <CurrentWeek selectedDate={day} onSelectDay={selectDay} />
        </>
      }
    >
      {children}
    </Screen>
  );
}

const TodayButton = ({ isDisabled, onPress }: { isDisabled: boolean; onPress(): void }) => (
  <PressableOpacity disabled={isDisabled} onPress={onPress} style={styles.today}>
    <P color={isDisabled ? 'disabled' : 'action'} maxFontSizeMultiplier={HEADER_TEXT_GROWTH}>
      Today
    </P>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  today: { minHeight: 48, justifyContent: 'center', paddingRight: theme.tokens.space[2] },
});
