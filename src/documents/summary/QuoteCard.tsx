import type { QuoteCardQuoteFragment } from '@/api/types';
import { P, Strong } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { DocumentBox } from './DocumentBox';
import { DateItem } from './InvoiceCard';

type Quote = Pick<QuoteCardQuoteFragment, 'tags' | 'contact' | 'sentAt' | 'total'>;

/** A quote in short. */
export function QuoteCard({ item, onPress }: { item: Quote; onPress?(): void }) {
  const { tags, contact, sentAt, total } = item;
  return (
    <DocumentBox tags={tags} onPress={onPress}>
      <P>{contact?.fullName}</P>
      {sentAt && <DateItem label="Date Sent" date={sentAt} testID="sent-date" />}
      <SummaryItem label="Total">
        <P>
          <Strong>£{total}</Strong>
        </P>
      </SummaryItem>
    </DocumentBox>
  );
}
