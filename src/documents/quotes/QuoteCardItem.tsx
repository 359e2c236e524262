import { memo } from 'react';
import type { QuoteCardQuoteFragment } from '@/api/types';
import { useNavigation } from '@/core/navigation/useNavigation';
import { formatDateWithComma } from '@/core/time/dates';
import type { StatusInfo } from '@/jobs/cards/cardParts';
import { ActionList } from '@/ui/kit/ActionList';
import {
  actionLook,
  DocumentCard,
  getJobAddressOrContactAddress,
  useJobTypeName,
} from '../card/DocumentCard';
import { useSendAction } from '../sending/openSending';
import { getQuoteStatusColor } from './quoteCategories';
import { quotes } from './quotes';

type Props = {
  quote: QuoteCardQuoteFragment;
  showQuoteTotal?: boolean;
  /** Of the list, for a quote that has no status of its own. */
  statusInfo?: StatusInfo;
};

/** A quote in a list, with what can be done with it now. */
export const QuoteCardItem = memo(function QuoteCardItem({
  quote,
  showQuoteTotal,
  statusInfo,
}: Props) {
  const { status, contact, sentAt, total } = quote;
  const navigation = useNavigation();
  const hasStatus = status && status !== 'N/A';
  return (
    <DocumentCard
      testID="quote-card"
      documentLabel="Quote"
      documentSubLabel={useJobTypeName(quote.jobId)}
      status={hasStatus ? { label: status, color: getQuoteStatusColor(quote) } : statusInfo}
      contactName={contact?.fullName}
      addressText={getJobAddressOrContactAddress(quote)}
      amount={showQuoteTotal ? total : undefined}
      dateLabel={sentAt ? 'Date Sent' : undefined}
      dateText={sentAt ? formatDateWithComma(sentAt) : undefined}
      actionList={<QuoteActionList quote={quote} />}
      onPress={() => quotes.openDetails(navigation, quote.id)}
    />
  );
});

function QuoteActionList({ quote }: Pick<Props, 'quote'>) {
  const { navigate } = useNavigation();
  return (
    <ActionList
      actions={[
        useSendAction(quotes, quote),
        {
          ...actionLook,
          label: 'Convert To Invoice',
          icon: 'GBP',
          onPress: () => navigate('CreatePrivateInvoice', { quoteId: quote.id }),
        },
      ]}
    />
  );
}
