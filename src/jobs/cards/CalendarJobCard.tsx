/*
 * Draws a job from its props alone; only the duration flag comes from elsewhere. The props that
 * the card doesn't take apart itself gather in `booking`, which joins the job's status and goes to
 * `getStatusLabel` for the text beside the dot. The tags serve three times: for the partner's tag,
 * the job's label and its reference. The job's status also picks the dot's colour, the card's
 * background and, for a callout, its border.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { Card } from '@/ui/kit/Card';
import { EditButton } from '@/ui/kit/EditButton';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import { PartnerTag } from '@/ui/kit/PartnerTag';
import { theme } from '@/ui/theme';
import { getStatusLabel } from '../bookingTime';
import { calculateDurationLabel } from '../durations/duration';
import type { JobRecord } from '../job';
import { findTag, getJobLabel, getJobReferenceId, getTagStyleKeyOrMessage } from '../labels';
import { getJobStatusColor, type JobStatus } from '../rules';
import { CardRow, DottedStatus, JobDuration } from './cardParts';

type Props = Pick<
  JobRecord,
  'tags' | 'startLabel' | 'startTime' | 'fulfillmentWindow' | 'duration'
> & {
  jobType?: JobRecord['type'];
  jobStatus: JobStatus;
  isCallout?: boolean;
  /**
   * Without it, the reference shows only while the status is "Booking".
   */
  alwaysShowReferenceId?: boolean;
  shouldShowStatusName?: boolean;
  shouldShowBookingDate?: boolean;
  /**
   * Also decides the card's role, "button" or "summary", and whether it may turn grey.
   */
  onPress?(): void;
  onEdit?(): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The older job card: it loads nothing and shows what it is told. */
export function CalendarJobCard({
  jobType,
  tags,
  jobStatus,
  duration,
  isCallout = false,
  alwaysShowReferenceId,
  shouldShowBookingDate,
  onPress,
  onEdit,
  style,
  children,
  ...booking
}: Props) {
  const hasDuration = useFlag('showJobTypeDurationsFinal');
  // `booking` holds the start label, start time, window and `shouldShowStatusName`.
  // `shouldShowBookingDate` is taken out by name because the label knows it as `shouldShowDate`.
  const status = { ...booking, jobStatus, shouldShowDate: shouldShowBookingDate };
  // A job may have no brand tag; the row then begins with the status.
  const brandTag = findTag(tags, 'brand');
  return (
    <Card
      shadow
      onPress={onPress}
      role={onPress ? 'button' : 'summary'}
      style={[
        jobStatus !== 'Booking' && !onPress && styles.background,
        jobStatus === 'Unbooked' && isCallout && styles.urgent,
        style,
      ]}
    >
      <CardRow
        leftSide={
          <Inline>
            {brandTag && (
              <PartnerTag label={brandTag.label} color={getTagStyleKeyOrMessage(brandTag.style)} />
            )}
            <DottedStatus
              label={getStatusLabel(status, 'olderCard')}
              color={getJobStatusColor(jobStatus)}
            />
          </Inline>
        }
        rightSide={
          <Inline align="center" spaceBetween={2}>
            {hasDuration && <JobDuration duration={calculateDurationLabel(duration)} />}
            {onEdit && <EditButton onEdit={onEdit} />}
          </Inline>
        }
      />
      <Inline spreadItems align="center" spaceBetween={2}>
        <P size={3} weight="700" flex="flexibile">
          {isCallout && <Strong color="warning">Callout </Strong>}
          {getJobLabel(jobType, tags, isCallout)}
        </P>
        {(alwaysShowReferenceId || jobStatus === 'Booking') && (
          <P size={0} color="mid">
            {getJobReferenceId(tags)}
          </P>
        )}
      </Inline>
      {children}
    </Card>
  );
}

/**
 * Grey is for a card that can't be pressed, unless its job is being booked. The warning border
 * needs both "Unbooked" and a callout. The two can meet on one card, and the caller's `style`
 * comes last, so it wins over both.
 */
const { background, border } = theme.tokens.colors;
const styles = StyleSheet.create({
  background: { backgroundColor: background.grey },
  urgent: { borderWidth: 2, borderColor: border.warning },
});
