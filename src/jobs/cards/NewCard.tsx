import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditButton } from '@/ui/kit/EditButton';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import type { JobTag } from '../job';
import { CardFrame, type CardFrameProps } from './CardFrame';
import {
  BrandLabel,
  CardDate,
  CardRow,
  JobDuration,
  StatusText,
  type StatusInfo,
} from './cardParts';

/** The card of a job, whether it stands for the visit or for its invoice. */
export const NewCard = (card: CardContentProps & CardFrameProps) => (
  <CardFrame {...card}>
    <CardContent {...card} />
  </CardFrame>
);

type CardContentProps = {
  brandTag?: JobTag;
  /** The partner's number for the job. */
  idTagLabel?: string;
  status?: StatusInfo;
  onEdit?(): void;
  documentLabel?: ReactNode;
  duration?: ReactNode;
  contactName?: string;
  address?: { addressText?: string; townAndPostCode?: string };
  isVulnerable?: boolean;
  isOOH?: boolean;
  /** Pounds, with two decimals. */
  amount?: string;
  dateLabel?: string;
  dateText?: string;
  /** More about the job. */
  expandedView?: ReactNode;
};

/** From whom and when, what, for whom and where; each only if there is something to tell. */
function CardContent({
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
  const hasDate = Boolean(dateLabel && dateText);
  return (
    <Stack spaceBetween={1}>
      <Inline spreadItems align="center" spaceBetween={2} style={styles.wrap}>
        <Inline align="center" spaceBetween={1}>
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
        <JobDuration duration={duration} />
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
            {isVulnerable && (
              <Icon name="vulnerable" label="Vulnerable" color="error" width={19} height={19} />
            )}
            {isOOH && (
              <Icon name="clock" label="Out of hours" color="orange" width={16} height={19} />
            )}
          </Inline>
        </Inline>
        {(!!amount || hasDate) && (
          <CardRow
            leftSide={!!amount && <P weight="700">£{amount}</P>}
            rightSide={hasDate && <CardDate dateLabel={dateLabel} dateText={dateText} />}
          />
        )}
        {expandedView}
      </Stack>
    </Stack>
  );
}

const styles = StyleSheet.create({
  wrap: { flexWrap: 'wrap' },
  customer: { flex: 1 },
});
