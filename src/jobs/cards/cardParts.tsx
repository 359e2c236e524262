// The rows of cards that tell a job, or one of its papers, in short.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fullyFormatAsMoney } from '@/core/money';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import type { JobTag } from '../job';
import { BrandLabel } from './BrandLabel';
import type { StatusInfo } from './StatusText';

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
  dot: { width: space[2], height: space[2], borderRadius: space[1] },
});
