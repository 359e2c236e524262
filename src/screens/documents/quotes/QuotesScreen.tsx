import { useListFilters } from '@/core/lists/useListFilters';
import { CategorySummary } from '@/documents/lists/CategorySummary';
import { DocumentListScreen } from '@/documents/lists/DocumentListScreen';
import { QuoteCardItem } from '@/documents/quotes/QuoteCardItem';
import { getQuoteStatCategories, toQuoteCategory } from '@/documents/quotes/quoteCategories';
import { FeedbackPopUp } from '@/ui/connected/FeedbackPopUp';
import { useQuoteStats, useScreenQuotes } from './useScreenQuotes';

/** All quotes, or those for one job. */
export function QuotesScreen() {
  const filters = useListFilters('quotes');
  const category = toQuoteCategory(filters.state.filter);
  const stats = useQuoteStats(filters.state.jobId);
  const rows = getQuoteStatCategories(stats.data);
  const shown = rows.find(({ title }) => title === category)!;
  const all = rows.find(({ title }) => title === 'All')!;

  return (
    <DocumentListScreen
      testID="quote-category-screen"
      title="Quotes"
      filters={filters}
      chips={rows.map(({ title, count }) => ({ value: title, label: title, total: count }))}
      stats={stats}
      hasChipsLast
      searchPlaceholder="enter address, name, job type, quote #"
      sorting={{ labels: { header: 'Sort quotes by' }, hasApplyButton: false }}
      list={useScreenQuotes(filters)}
      failure="Failed to load quotes"
      empty={null}
      hasNone={all.count === 0}
      above={category !== 'All' && <CategorySummary category={category} amount={shown.amount} />}
      renderItem={(quote) => (
        <QuoteCardItem quote={quote} showQuoteTotal statusInfo={statusOf[category]} />
      )}
    >
      <FeedbackPopUp topic="quotes" />
    </DocumentListScreen>
  );
}

/** The same objects each time: the cards draw themselves anew only for a change. */
const statusOf = Object.fromEntries(
  getQuoteStatCategories().map(({ title, color }) => [title, { label: title, color }]),
);
