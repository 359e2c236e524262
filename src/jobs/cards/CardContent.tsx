/*
 * Lays out the inside of a job or document card from top to bottom: source and status, title and
 * duration, then the customer, the money and date, and whatever the caller adds. It keeps no state
 * and loads nothing. Most parts vanish when their prop is empty, but the customer's block stays
 * and says so when there is no name. Presses reach the caller only through `onEdit`; a press on
 * the card as a whole is left to what surrounds it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, Inline, Micro, P, SecondaryButtonWithoutPadding, Stack } from '@/ui/kit';
import type { JobTag } from '../job';
import { BrandLabel } from './BrandLabel';
import { StatusText, type CardStatus } from './StatusText';

export type CardContentProps = {
  /**
   * `BrandLabel` has the last word: a label such as "Private", compared in capitals, shows only to
   * who can do the partner's jobs.
   */
  brandTag?: JobTag;
  /** The partner's number for the job. */
  idTagLabel?: string;
  status?: CardStatus;
  onEdit?(): void;
  /**
   * A node and not just a string, so that `JobDetailsCard` can put a coloured mark before the
   * label.
   */
  documentLabel?: ReactNode;
  duration?: ReactNode;
  contactName?: string;
  /**
   * Each line shows by itself: a town without a street gives one line, not an empty one above it.
   */
  address?: { addressText?: string; townAndPostCode?: string };
  isVulnerable?: boolean;
  isOOH?: boolean;
  /** Pounds, with two decimals. */
  amount?: string;
  /**
   * Needs `dateText` beside it; either alone shows nothing.
   */
  dateLabel?: string;
  dateText?: string;
  /** More about the job. */
  expandedView?: ReactNode;
};

/** From whom and when, what, for whom and where; each only if there is something to tell. */
export function CardContent({
  brandTag,
  idTagLabel,
  status,
  onEdit,
  documentLabel,
  duration,
  contactName,
  address,
  isVulnerable,
  isOOH,
  amount,
  dateLabel,
  dateText,
  expandedView,
}: CardContentProps) {
  // "Sent" with "Tue 25 Jan" reads "Sent: Tue 25 Jan", while "Sent" with an empty text gives
  // false. If there is no amount either, the whole row is left out.
  const hasDate = Boolean(dateLabel && dateText);
  return (
    <Stack spaceBetween={1}>
      <Inline spreadItems align="center" spaceBetween={2}>
        <Inline align="center" spaceBetween={1} style={styles.source}>
          {brandTag && <BrandLabel tag={brandTag} />}
          {!!idTagLabel && (
            <P size={1} weight="700" color="dark">
              {idTagLabel}
            </P>
          )}
        </Inline>
        {status && <StatusText {...status} />}
        {onEdit && <EditButton onEdit={onEdit} />}
      </Inline>
      <Inline spreadItems align="center" spaceBetween={2}>
        {documentLabel && (
          <P size={3} weight="700" flex="flexibile">
            {documentLabel}
          </P>
        )}
        {duration && (
          <P size={1} weight="700">
            {duration}
          </P>
        )}
      </Inline>
      <Stack dividers spaceBetween={6}>
        <Inline spreadItems align="bottom">
          <View style={styles.customer}>
            <P color="dark" testID="job-card-contact-name">
              {contactName || 'No customer name'}
            </P>
            {!!address?.addressText && <P>{address.addressText}</P>}
            {!!address?.townAndPostCode && <P>{address.townAndPostCode}</P>}
          </View>
          <Inline align="center" spaceBetween={2}>
            {isVulnerable && <Icon name="vulnerable" color="error" width={19} height={19} />}
            {isOOH && <Icon name="clock" color="orange" width={16} height={19} />}
          </Inline>
        </Inline>
        {(!!amount || hasDate) && (
          <Inline spreadItems>
            <P weight="700">{!!amount && `£${amount}`}</P>
            {hasDate && (
              <P>
                <P color="mid">{dateLabel}: </P>
                {dateText}
              </P>
            )}
          </Inline>
        )}
        {expandedView}
      </Stack>
    </Stack>
  );
}

/**
 * Drawn only when the caller gives `onEdit`, which is why it is required here.
 */
const EditButton = ({ onEdit }: { onEdit(): void }) => (
  <SecondaryButtonWithoutPadding testID="job-card-edit-button" aria-label="Edit" onPress={onEdit}>
    <Micro color="action">Edit</Micro>
  </SecondaryButtonWithoutPadding>
);

/**
 * React Native's views don't shrink by default: `flexShrink` lets a long source give way to the
 * status beside it. The customer takes the width that the icons leave.
 */
const styles = StyleSheet.create({
  source: { flexShrink: 1 },
  customer: { flex: 1 },
});
