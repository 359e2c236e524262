import type { RecordCardRecordFragment } from '@/api/types';
import { formatDate } from '@/core/time/dates';
import { AddressSection } from '@/customers/AddressSection';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { renderAppliancesSection } from './AppliancesSection';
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
