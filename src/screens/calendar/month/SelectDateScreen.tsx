import { useCallback, useState } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useCanDoPrivateJobs } from '@/core/session/AuthProvider';
import { now } from '@/device/clock';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { InfoAccordion } from '../InfoAccordion';
import { CurrentWeekHeader } from '../week/CurrentWeekHeader';
import { MonthlyCalendar } from './MonthlyCalendar';
import { formatDateToTitle } from './months';

/** The calendar's way to any other day. */
export function SelectDateScreen() {
  const { navigate, replace } = useNavigation();
  const [title, setTitle] = useState(() => formatDateToTitle(now()));
  const canAddJob = useCanDoPrivateJobs();
  const showInCalendar = useCallback(
    (day: Date) => navigate('Calendar', { time: day.getTime() }),
    [navigate],
  );

  return (
    <ModalScreen
      title={title}
      close={{ icon: 'cross', accessibilityLabel: 'Close' }}
      onToday={() => showInCalendar(now())}
      panel={(close) => <InfoAccordion close={close} />}
      action={{
        icon: 'plus',
        accessibilityLabel: 'Add New Job',
        show: canAddJob,
        onPress: () => replace('AddNewJob'),
      }}
      background="grey"
      body="fixed"
      testID="select-date-screen"
    >
      <CurrentWeekHeader monthlyCalendarView />
      <MonthlyCalendar onSelectDay={showInCalendar} onMonth={setTitle} />
    </ModalScreen>
  );
}
