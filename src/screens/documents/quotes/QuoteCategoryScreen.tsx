import { QuotesDocument } from '@/api/generated/Quotes';
import { useRefetchOnFocus } from '@/core/data/useRefetchOnFocus';
import { byCursor } from '@/core/lists/listSource';
import { usePagedList } from '@/core/lists/usePagedList';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { toStatCategory } from '@/documents/categories';
import { CategorySummary } from '@/documents/lists/CategorySummary';
import { quotes } from '@/documents/quotes/quotes';
import { QuoteCard } from '@/documents/summary/QuoteCard';
import { ListScreen } from '@/ui/lists/ListScreen';
import { useQuoteStats } from './useScreenQuotes';

/** The older list: the quotes that were sent, or those that weren't. */
export function QuoteCategoryScreen() {
  const { category } = useRouteParams('QuoteCategory');
  const navigation = useNavigation();
  const stats = useQuoteStats();
  useRefetchOnFocus(stats);
  const list = usePagedList(
    byCursor(
      QuotesDocument,
      { filters: { sent: category === 'Sent' }, orderBy: '-quoted_at' },
      ({ tradesperson }) => tradesperson?.quotes,
    ),
  );
  return (
    <ListScreen
      testID="quote-category-screen"
      title={category}
      back
      list={list}
      failure="Failed to load your quotes, tap to retry"
      above={
        <CategorySummary
          category={category}
          amount={toStatCategory(category, stats.data).amount}
          showCurrencySign={false}
        />
      }
      empty={null}
      renderItem={(quote) => (
        <QuoteCard item={quote} onPress={() => quotes.openDetails(navigation, quote.id)} />
      )}
    />
  );
}
