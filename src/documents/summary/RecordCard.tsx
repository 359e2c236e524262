import { StyleSheet, View } from 'react-native';
import type { RecordCardRecordFragment } from '@/api/types';
import { formatDate } from '@/core/time/dates';
import { AddressSection } from '@/customers/AddressSection';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { groupAppliancesBySafety, SAFETY_COLORS } from './appliances';
import { DocumentBox } from './DocumentBox';

type Props = { record: RecordCardRecordFragment; onPress?(): void };

/** A certificate in short: whose, when checked, and how its appliances fared. */
export function RecordCard({ record, onPress }: Props) {
  const { tags, contact, jobAddress, dateOfCheck, dateOfNextCheck, sentAt, recordType } = record;
  return (
    <DocumentBox tags={tags} onPress={onPress}>
      {(contact || jobAddress) && (
        <Stack>
          {contact && (
            <P>
              <Strong>{contact.fullName}</Strong>
            </P>
          )}
          {jobAddress && <AddressSection address={jobAddress} useStrong={false} />}
        </Stack>
      )}
      <Inline spreadItems dividers>
        <SummaryItem label="Date of check">
          <P>{formatDate(dateOfCheck)}</P>
        </SummaryItem>
        {sentAt && (
          <SummaryItem label="Date Sent">
            <P>{formatDate(sentAt)}</P>
          </SummaryItem>
        )}
      </Inline>
      {renderAppliancesSection(record)}
      {dateOfNextCheck && recordType !== 'boiler_service' && (
        <SummaryItem label="Next safety check due date">
          <P>{formatDate(dateOfNextCheck)}</P>
        </SummaryItem>
      )}
    </DocumentBox>
  );
}

/** A certificate's appliances, counted by safety; nothing without any. */
function renderAppliancesSection({ report }: { report?: any }) {
  const groups = groupAppliancesBySafety(report);
  if (groups.length === 0) return null;
  return (
    <SummaryItem label="Appliances">
      <Inline spaceBetween={3}>
        {groups.map(({ group, count, name }) => (
          <Inline key={group} role="img" aria-label={name} align="center" spaceBetween={1}>
            <View style={[styles.dot, { backgroundColor: colors.message[SAFETY_COLORS[group]] }]} />
            <P color={SAFETY_COLORS[group]}>{count}</P>
          </Inline>
        ))}
      </Inline>
    </SummaryItem>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  dot: { width: space[3], height: space[3], borderRadius: space[3] / 2 },
});
