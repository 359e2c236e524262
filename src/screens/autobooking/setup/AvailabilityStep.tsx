import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppointments } from '@/api/generated/Appointments';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useMergeQueries, useParseQuery } from '@/api/queryResults';
import type { FlowRoutes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Icon } from '@/ui/kit/Icon';
import { InfoBox } from '@/ui/kit/InfoBox';
import { Notification } from '@/ui/kit/Notification';
import { P, Strong } from '@/ui/kit/P';
import { theme, type IconName } from '@/ui/theme';
import { DailyAvailability } from '../slots/DailyAvailability';
import {
  AvailabilityContext,
  useCreateCalendarAvailability,
  useWeeklyAvailabilityState,
} from '../slots/stagedChanges';
import { WeeklyAvailability } from '../slots/WeeklyAvailability';
import { recommendSlots } from './recommendation';
import { LearnMore, SetupStep, type SetupStepProps } from './SetupStep';

export const AvailabilityTemplateScreen = () => (
  <AvailabilityStep
    step={{ number: 0, title: 'Availability Template' }}
    editor="weekly"
    next="AutobookingAvailabilityExceptions"
    more={<LearnMore topic="Availability">Learn more about Availability</LearnMore>}
  >
    Set your <Strong>weekly recurring availability</Strong> for customers. Tap on each slot to
    define <Strong>Jobs per Slot</Strong>.
  </AvailabilityStep>
);

export const AvailabilityExceptionsScreen = () => (
  <AvailabilityStep
    step={{ number: 1, title: 'Availability exceptions' }}
    editor="daily"
    next="EditMaxTravelTimeScreenNew"
  >
    You can refine time slots <Strong>for specific weeks</Strong> if you want to make exceptions.
  </AvailabilityStep>
);

export const RecurringAvailabilityScreen = () => (
  <AvailabilityStep
    step="2/3"
    editor="weekly"
    next="AutobookingExceptionalAvailability"
    icon="repeat"
    testID="autobook-recurring-availability-screen"
  >
    Set<Strong> weekly recurring slots </Strong>that customers can Autobook.
  </AvailabilityStep>
);

export const ExceptionalAvailabilityScreen = () => (
  <AvailabilityStep
    step="3/3"
    editor="daily"
    next="AutobookingSelection"
    icon="calendar"
    testID="autobook-exceptional-availability-screen"
  >
    Set <Strong>specific time slots</Strong> when you want to make <Strong>exceptions</Strong>.
  </AvailabilityStep>
);

type Props = Pick<SetupStepProps, 'step' | 'testID'> & {
  editor: 'weekly' | 'daily';
  next: keyof FlowRoutes;
  icon?: IconName;
  /** Below the explanation. */
  more?: ReactNode;
  /** The explanation. */
  children: ReactNode;
};

/** The engineer looks over the slots. */
function AvailabilityStep({ editor, next, icon, more, children, ...step }: Props) {
  const { navigate } = useNavigation();
  const { saveWeeklyAvailability } = useWeeklyAvailabilityState();
  const calendar = useCreateCalendarAvailability();

  function goOn() {
    // Nobody waits for it: each slot was saved on its own.
    void (editor === 'weekly' ? saveWeeklyAvailability() : calendar.saveLocalModifications());
    navigate(next);
  }
  return (
    <SetupStep {...step} onNext={goOn}>
      <View style={styles.intro}>
        <InfoBox icon={icon && <Icon name={icon} color="action" />}>
          <P>{children}</P>
          {more}
        </InfoBox>
        {typeof step.step === 'string' && <Recommendation />}
      </View>
      {editor === 'weekly' ? (
        <WeeklyAvailability />
      ) : (
        <AvailabilityContext value={calendar}>
          <DailyAvailability />
        </AvailabilityContext>
      )}
    </SetupStep>
  );
}

/** Shows once it can be worked out. Its place is kept until then: the slots below don't move under a thumb. */
function Recommendation() {
  const appointments = useAppointments({ variables: { booked: false } });
  const facts = useMergeQueries(appointments, useTradespersonDetails());
  const { data } = useParseQuery(facts, recommendSlots);
  return (
    <View aria-hidden={!data} style={!data && styles.hidden}>
      <Notification variant="info">{data ?? 'We recommend … slots per week for you.'}</Notification>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  intro: { gap: space[4], paddingHorizontal: space[4], paddingBottom: space[4] },
  hidden: { opacity: 0 },
});
