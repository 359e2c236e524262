import type { RecordCardRecordFragment } from '@/api/types';
import { formatDate } from '@/core/dates';
import { Tag } from '@/ui/connected';
import { getTagStyleKey, Inline, P, Stack, Strong, SummaryItem, TagList } from '@/ui/kit';
import { AddressSection } from './AddressSection';
import { renderAppliancesSection } from './AppliancesSection';
import { DocumentBox } from './DocumentBox';

type RecordCardProps = { record: RecordCardRecordFragment; onPress?: () => void };

/** A certificate in short: whose, when checked, and how its appliances fared. */
export function RecordCard({ record, onPress }: RecordCardProps) {
  const { tags, contact, jobAddress, dateOfCheck, dateOfNextCheck, sentAt, recordType } = record;
  return (
    <DocumentBox
      onPress={onPress}
      disabled={!onPress}
      tags={
        <TagList>
          {tags.map(({ name, label, style }) => (
            <Tag key={name} title={label} color={getTagStyleKey(style)} />
          ))}
        </TagList>
      }
    >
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
