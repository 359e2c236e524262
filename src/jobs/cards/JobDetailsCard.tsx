/*
 * Turns a loaded job's view and status into the props of `NewCard`. The status gives the label and
 * its colour; together with the view it also gives the colours of border and buttons.
 * `toActionList` narrows the actions asked for to those that apply to the job, and gives no list
 * if none are left. A press may open the job, tell the caller, or both. `memo` compares props by
 * identity, so a callback or options object made anew at each render draws the card again.
 */
import { memo } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useConfiguration } from '@/core/configuration';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Strong } from '@/ui/kit/P';
import { theme, type MessageColorKey } from '@/ui/theme';
import { JobActionList } from '../actions/JobActionList';
import { getStatusLabel } from '../bookingTime';
import { calculateDurationLabel, useGetJobTypes } from '../durations/duration';
import { disableNotApplicableActions, getBarActions, type JobActionOptions } from '../jobActions';
import type { JobView } from '../jobView';
import { getCardColors, getJobStatusColor, type JobStatus } from '../rules';
import { JobDescription } from './JobDescription';
import { NewCard } from './NewCard';

export type JobDetailsCardProps = {
  /**
   * Its `fulfillmentWindow` need not be the job's own: `CalendarJobDetailsCard` may have put
   * another in its place.
   */
  view: JobView;
  appointmentId?: string;
  jobStatus: JobStatus;
  hideActionList?: boolean;
  /** What the surface asks for; the job's rules decide what of it shows. */
  actionListOptions?: {
    /**
     * No more than a wish: an action that the job doesn't allow is dropped before the list is
     * drawn.
     */
    actions?: JobActionOptions;
    /**
     * Holds only while the job has no urgent colour, which goes first.
     */
    colors?: { color?: MessageColorKey; labelColor?: MessageColorKey };
  };
  /**
   * When false, the reference still shows for the job that is being booked.
   */
  alwaysShowReferenceId?: boolean;
  shouldShowStatusName?: boolean;
  shouldShowBookingDate?: boolean;
  shouldShowBookingTime?: boolean;
  shouldShowAdditionalInformation?: boolean;
  /** "Call" then depends only on the customer's having a number. */
  shouldIgnoreJobCategoryForCallAction?: boolean;
  /**
   * When false the card takes no press, even with an `onPress`; that callback then only keeps it
   * from turning grey.
   */
  canPressCard?: boolean;
  /** A press opens the job. */
  shouldNavigateOnPress?: boolean;
  /**
   * Called on a press whether or not the job opens too. The brand's name is undefined for a job
   * without a brand.
   */
  onPress?(jobId: string, brandName?: string): void;
  noShadow?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The job card of a job that is loaded: `CalendarJobDetailsCard` loads it, and draws this. */
export const JobDetailsCard = memo(function JobDetailsCard(props: JobDetailsCardProps) {
  // Defaults stand in for undefined only, so an explicit false holds. `toActionList` gets the
  // untouched `props` and sets its own.
  const {
    view,
    jobStatus,
    alwaysShowReferenceId = true,
    shouldShowStatusName = true,
    shouldShowBookingDate = false,
    shouldShowBookingTime = true,
    shouldShowAdditionalInformation = true,
    canPressCard = true,
    shouldNavigateOnPress = true,
    onPress,
    noShadow,
    style,
  } = props;
  const { job, contactName, fulfillmentWindow } = view;
  const { dailySlotShape } = useConfiguration();
  const { push } = useNavigation();
  const hasDuration = useFlag('showJobTypeDurationsFinal');
  // `actions` colours the buttons and `border` names one of the styles below; a card may have
  // neither.
  const colors = getCardColors(view, jobStatus);

  // The job's fields are spread first, so the named ones after them win: the view's window counts,
  // not one from the job.
  const status = getStatusLabel({
    ...job,
    fulfillmentWindow,
    jobStatus,
    dailySlotShape,
    shouldShowStatusName,
    shouldShowDate: shouldShowBookingDate,
    shouldShowTime: shouldShowBookingTime,
  });
  // All three must hold: the job is unbooked, the caller hasn't turned the details off, and the
  // view has them to show.
  const isExpanded =
    jobStatus === 'Unbooked' &&
    shouldShowAdditionalInformation &&
    view.shouldShowAdditionalJobInformation;
  // Beside the job that is being booked, the day's others step back.
  const isBackground = jobStatus !== 'Booking' && !canPressCard && !onPress;

  // The job's screen is pushed before the caller is told. With `shouldNavigateOnPress` false, only
  // the caller hears of the press.
  function press() {
    if (shouldNavigateOnPress) push('JobInfo', { jobId: job.id });
    onPress?.(job.id, job.brand?.name);
  }

  return (
    <NewCard
      brandTag={view.brandTag}
      idTagLabel={alwaysShowReferenceId || jobStatus === 'Booking' ? view.reference : undefined}
      status={{ label: status, color: getJobStatusColor(jobStatus) }}
      documentLabel={
        <>
          {view.mark && <Strong color="warning">{view.mark} </Strong>}
          {view.label}
        </>
      }
      duration={
        hasDuration && (calculateDurationLabel(job.duration) || <TypeDuration view={view} />)
      }
      contactName={contactName}
      address={view}
      isVulnerable={view.isVulnerable}
      isOOH={view.isOOH}
      expandedView={isExpanded && <JobDescription {...view} />}
      actionList={toActionList(props, colors.actions)}
      onPress={canPressCard ? press : undefined}
      noShadow={noShadow}
      style={[style, isBackground && styles.background, colors.border && styles[colors.border]]}
    />
  );
});

/**
 * Asked actions pass two steps: the job's rules switch off what doesn't apply, then
 * `getBarActions` picks what goes on the bar. The result is undefined, not an empty list, when
 * hidden or when nothing is left, so that no foot is drawn for it.
 */
function toActionList(
  {
    view,
    appointmentId,
    hideActionList,
    actionListOptions: { actions: asked, colors = {} } = {},
    shouldIgnoreJobCategoryForCallAction,
  }: JobDetailsCardProps,
  urgency?: 'warning' | 'error',
) {
  if (hideActionList) return undefined;
  // With no actions asked for, `asked` is undefined and the rules still run. The result also
  // carries the count of call attempts that the list needs.
  const options = disableNotApplicableActions(asked, view, shouldIgnoreJobCategoryForCallAction);
  const actions = getBarActions(options);
  if (actions.length === 0) return undefined;

  // The first that is set wins: an urgency of "error" beats a caller's "light", the caller's
  // colour beats "dark". Icon and label fall back separately, so a caller may set just one.
  const color = urgency ?? colors.color ?? 'dark';
  const labelColor = urgency ?? colors.labelColor ?? 'dark';
  return (
    <JobActionList
      view={view}
      actions={actions}
      look={{ color, labelColor, labelWeightLight: true, width: 20, height: 20 }}
      appointmentId={appointmentId}
      noAccessCallAttempts={options.noAccessCallAttempts}
    />
  );
}

/** The engineer's usual time for such a job. */
const TypeDuration = ({ view }: { view: JobView }) =>
  calculateDurationLabel(useGetJobTypes().getJobTypeDuration(view.job.type?.name));

/**
 * `warning` and `error` are looked up by the value of `colors.border`, so their names must match
 * it. The border comes last in the card's style and wins over the caller's.
 */
const { background, border } = theme.tokens.colors;
const styles = StyleSheet.create({
  background: { backgroundColor: background.grey },
  warning: { borderWidth: 2, borderColor: border.warning },
  error: { borderWidth: 2, borderColor: border.error },
});
