import { useState } from 'react';
import type { PagedList } from '@/core/lists/usePagedList';
import { action, useKnob, type StorySet } from '@/ui/catalogue';
import { StoryPhone } from '@/ui/catalogue/StoryPhone';
import { Card } from '../kit/Card';
import { P } from '../kit/P';
import { JobFilterBanner } from './filterBanners';
import { Filters } from './Filters';
import { ListScreen } from './ListScreen';

type Row = { id: string };
const toRows = (count: number) =>
  Array.from({ length: count }, (_, index): Row => ({ id: `Job ${index + 1}` }));
const nothing = async () => {};

const known: PagedList<Row> = {
  data: [],
  loading: false,
  refetch: nothing,
  hasMore: false,
  loadMore: () => {},
  isLoadingMore: false,
  hasFailedToLoadMore: false,
  refresh: [false, nothing],
};

function Example(list: Partial<PagedList<Row>>) {
  const [filter, setFilter] = useState('Unbooked');
  const chips = ['Unbooked', 'Booked', 'Uncompleted', 'Done', 'All'];
  return (
    <StoryPhone>
      <ListScreen
        title="Jobs"
        back
        actions={[{ icon: 'sort', iconWidth: 20, iconHeight: 20, onPress: action('Sort') }]}
        list={{ ...known, ...list }}
        failure="Failed to load jobs"
        beginsWith={filter}
        controls={
          <>
            <Filters
              filterOptions={chips.map((value, index) => ({ value, total: index * 7 }))}
              selectedFilter={filter}
              onSelectFilter={setFilter}
            />
            <JobFilterBanner jobLabel={useKnob('job', '')} />
          </>
        }
        empty={<P>There are no jobs to display</P>}
        renderItem={({ id }) => (
          <Card>
            <P>{id}</P>
          </Card>
        )}
      />
    </StoryPhone>
  );
}

const error = new Error('offline');

export default {
  'A thousand rows': () => <Example data={toRows(1000)} />,
  Empty: () => <Example />,
  Loading: () => <Example data={undefined} loading />,
  Failure: () => <Example data={undefined} error={error} />,
  'Failure over known rows': () => <Example data={toRows(20)} error={error} />,
  'Failure of the next page': () => <Example data={toRows(10)} hasMore hasFailedToLoadMore />,
} satisfies StorySet;
