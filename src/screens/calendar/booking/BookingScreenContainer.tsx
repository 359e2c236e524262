import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useQueryEffect, type Query } from '@/api/queryResults';
import { useConfiguration } from '@/core/configuration';
import { useFlag } from '@/core/flags/flags';
import { useParentScreen } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { addWeeks, getEndOfWeek, isSameDay } from '@/core/time/dates';
import { mainToasts } from '@/core/toast';
import { now } from '@/device/clock';
import { useJobDetailsCardData } from '@/jobs/cards/useJobDetailsCardData';
import { identifyJob, trackJobBookingStarted } from '@/jobs/jobEvents';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { DaySwipe } from '../day/DaySwipe';
import { InfoAccordion } from '../InfoAccordion';
import { WEEK_PAGES } from '../week/weeks';
import { BookingMonths, BookingWeeks } from './BookingCalendar';
import { BookingDayView, NoDayYet } from './BookingDayView';
import { getBookingWindow } from './slots';
import { useBookAppointment, type AppointmentToBook } from './useBookAppointment';
import { useBookingChoice } from './useBookingChoice';

type Props = {
  query: Query<AppointmentToBook>;
  /** Where it is known before the appointment. */
  jobId?: string;
  isReschedule?: boolean;
  testID: string;
};

/** Finds a day and a slot for a job. */
export function BookingScreenContainer({
  query,
  jobId = query.data?.jobId ?? '',
  isReschedule = false,
  testID,
}: Props) {
  const { data: view, loading } = useJobDetailsCardData(jobId, { skip: !jobId });
  const isWaiting = loading && !view;
  const jobBookDate = view?.fulfillmentWindow?.startDateTime;
  const choice = useBookingChoice(isReschedule ? jobBookDate : undefined);
  const { selectedDate, selectedSlot } = choice;
  const [isMonthOpen, setMonthOpen] = useState(false);

  const previousScreen = useParentScreen();
  useQueryEffect({ data: view?.job.id }, () =>
    trackJobBookingStarted(view!.job, previousScreen, isReschedule),
  );

  const { dailySlotShape } = useConfiguration();
  const [bookAppointment, busy] = useBookAppointment(jobId, previousScreen, () => selectDay(now()));
  function confirm() {
    if (isWaiting) return;
    const window =
      selectedDate && selectedSlot && getBookingWindow(selectedDate, selectedSlot, dailySlotShape);
    if (query.data && view && window)
      void bookAppointment({ appointment: query.data, view, window });
    else
      mainToasts.showToast('Something unexpected happened when saving appointment', {
        mode: 'error',
      });
  }

  function selectDay(day: Date) {
    choice.selectDay(day);
    setMonthOpen(false);
  }
  function toggleMonth() {
    if (!isReschedule && view)
      trackEvent('Calendar clicked', {
        ...identifyJob(view.job),
        selected_screen_name: 'JobBooking',
      });
    setMonthOpen(!isMonthOpen);
  }
  const waysToADay = useFlag('datePickerModal') && {
    onToday: () => selectDay(now()),
    isTodayDisabled:
      !isMonthOpen && choice.page === 0 && selectedDate && isSameDay(selectedDate, now()),
    panel: (close: () => void) => <InfoAccordion close={close} />,
    action: { icon: 'calendar', accessibilityLabel: 'Months', onPress: toggleMonth } as const,
  };

  const isChosen = Boolean(selectedDate && selectedSlot);
  const hasBar = query.data && !isMonthOpen && (isChosen || !isReschedule);
  return (
    <ModalScreen
      title={isReschedule ? 'Reschedule Job' : 'Book Job'}
      close={{ icon: 'cross', accessibilityLabel: 'Close' }}
      {...waysToADay}
      background="grey"
      body="fixed"
      busy={busy}
      footer={
        hasBar && (
          <BookingBar
            selectedDate={selectedDate}
            selectedSlot={selectedSlot}
            busy={busy || isWaiting}
            onConfirm={confirm}
          />
        )
      }
      query={query}
      failure="Failed to load job"
      waiting={<Spinner fill testID="job-booking-screen-spinner" />}
      testID={testID}
    >
      {(appointment) => {
        const days = {
          appointmentId: appointment.id,
          onSelectDay: selectDay,
          selectedDate,
          selectedSlot,
          isReschedule,
          jobBookDate,
        };
        if (isMonthOpen) return <BookingMonths jobId={jobId} {...days} />;
        return (
          <>
            <BookingWeeks page={choice.page} onSettle={choice.turnTo} {...days} />
            {selectedDate ? (
              <DaySwipe
                day={selectedDate}
                onSelectDay={selectDay}
                earliest={now()}
                latest={getEndOfWeek(addWeeks(now(), WEEK_PAGES - 1))}
              >
                <BookingDayView
                  key={selectedDate.getTime()}
                  day={selectedDate}
                  appointment={appointment}
                  selectedSlot={selectedSlot}
                  onSelectSlot={choice.selectSlot}
                />
              </DaySwipe>
            ) : (
              <NoDayYet jobId={jobId} />
            )}
          </>
        );
      }}
    </ModalScreen>
  );
}

type BookingBarProps = {
  selectedDate?: Date;
  selectedSlot?: string;
  busy: boolean;
  onConfirm(): void;
};

/** Says what to do next, and at last does it. */
function BookingBar({ selectedDate, selectedSlot, busy, onConfirm }: BookingBarProps) {
  if (selectedDate && selectedSlot)
    return (
      <CTAButton busy={busy} onPress={onConfirm} testID="confirm-booking-button">
        Confirm booking
      </CTAButton>
    );
  return (
    <View style={styles.hint}>
      <P align="center">
        {selectedDate ? 'Now select a slot to book this job' : 'Please select a day'}
      </P>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { minHeight: 48, justifyContent: 'center' },
});
