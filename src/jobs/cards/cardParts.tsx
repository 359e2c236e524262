// The parts of cards that tell a job, or one of its papers, in short.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fullyFormatAsMoney } from '@/core/money';
import { usePartners } from '@/core/partners/partners';
import type { TextColorKey } from '@/ui/kit/colorStyles';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { PartnerTag } from '@/ui/kit/PartnerTag';
import { theme } from '@/ui/theme';
import type { JobTag } from '../job';
import { getTagStyleKeyOrMessage } from '../labels';
import { getAutobookDaysColor } from '../rules';

type RowProps = {
  leftSide?: ReactNode;
  rightSide?: ReactNode;
  topMargin?: number;
  bottomMargin?: number;
};

/** What doesn't fit beside the left side stands below it. */
export const CardRow = ({ leftSide, rightSide, topMargin, bottomMargin }: RowProps) => (
  <View style={[styles.row, { marginTop: topMargin, marginBottom: bottomMargin }]}>
    <View style={styles.left}>{leftSide}</View>
    <View style={styles.right}>{rightSide}</View>
  </View>
);

/** Where a job comes from: the partner's name in its colour, or "PRIVATE". */
export function BrandLabel({ tag, width = 70 }: { tag: JobTag; width?: number }) {
  const label = (
    <PartnerTag label={tag.label} color={getTagStyleKeyOrMessage(tag.style)} width={width} />
  );
  const isPrivate = tag.label.toUpperCase() === 'PRIVATE';
  return isPrivate ? <ForPartnerEngineers>{label}</ForPartnerEngineers> : label;
}

/** To who has no other jobs, "private" says nothing. */
const ForPartnerEngineers = ({ children }: { children: ReactNode }) =>
  usePartners().canDoBWCJobs && children;

export type StatusInfo = { label?: string; color?: TextColorKey };

const IN_AUTOBOOK = 'In Autobook';

/** A card's status; the days that a job has spent in autobook turn from green to red. */
export function StatusText({ label = '', color, testID }: StatusInfo & { testID?: string }) {
  const isInAutobook = label.includes(IN_AUTOBOOK);
  return (
    <P color={color} testID={testID} align="right" style={styles.status}>
      {isInAutobook ? IN_AUTOBOOK : label}
      {isInAutobook && <P color={getAutobookDaysColor(label)}>{label.replace(IN_AUTOBOOK, '')}</P>}
    </P>
  );
}

/** Whose job it is, and how its paper stands. */
export function PartnerStatus({ brandTag, status }: { brandTag?: JobTag; status?: StatusInfo }) {
  if (!brandTag) return null;
  return (
    <Inline>
      <BrandLabel tag={brandTag} />
      {status && <DottedStatus {...status} />}
    </Inline>
  );
}

export const DottedStatus = ({ label, color = 'dark' }: StatusInfo) => (
  <Inline align="center" spaceBetween={1}>
    <View style={[styles.dot, { backgroundColor: dotColors[color] }]} />
    <P color={color}>{label}</P>
  </Inline>
);

type DocumentProps = { documentLabel?: string; documentSubLabel?: string; idTagLabel?: string };

export function DocumentDetails({ documentLabel, documentSubLabel, idTagLabel }: DocumentProps) {
  if (!documentLabel) return null;
  return (
    <Inline spreadItems align="center" spaceBetween={2}>
      <P size={3} flex="flexibile">
        <P size={3} weight="700">
          {documentLabel}
        </P>
        {!!documentSubLabel && ` | ${documentSubLabel}`}
      </P>
      {!!idTagLabel && (
        <P size={0} color="mid">
          {idTagLabel}
        </P>
      )}
    </Inline>
  );
}

type CustomerProps = { contactName?: string; addressText?: string; testID?: string };

export const CustomerDetails = ({
  contactName,
  addressText,
  testID = 'job-card-contact-name',
}: CustomerProps) => (
  <P>
    <P testID={testID}>{contactName || 'No customer name'}</P>
    {!!addressText && (
      <>
        {', '}
        <P weight="700">{addressText}</P>
      </>
    )}
  </P>
);

/** How long the job takes, beside its title. */
export const JobDuration = ({ duration }: { duration?: ReactNode }) =>
  Boolean(duration) && (
    <P size={1} weight="700">
      {duration}
    </P>
  );

export const Cost = ({ amount }: { amount?: number | null }) =>
  Boolean(amount) && (
    <P size={3} weight="700">
      {fullyFormatAsMoney(amount!, '£')}
    </P>
  );

export const CardDate = ({ dateLabel, dateText }: { dateLabel?: string; dateText?: string }) =>
  Boolean(dateText) && (
    <P>
      <P color={dateLabel === 'Overdue' ? 'error' : 'mid'}>{dateLabel}: </P>
      {dateText}
    </P>
  );

const { space, colors } = theme.tokens;
/** As body texts know them. */
const dotColors = { ...colors.message, ...colors.tagMessage };
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: space[2],
    rowGap: space[1],
  },
  left: { flexGrow: 1, flexShrink: 1 },
  right: { flexShrink: 1 },
  // On a narrow phone it takes a second line, and what stands beside it stays whole.
  status: { flexShrink: 1, marginLeft: 'auto' },
  dot: { width: space[2], height: space[2], borderRadius: space[1] },
});
