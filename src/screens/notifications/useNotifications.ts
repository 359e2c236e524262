import { useEffect } from 'react';
import { GetNotificationsDocument } from '@/api/generated/GetNotifications';
import { useParseQuery } from '@/api/queryResults';
import { byCursor, PAGE_SIZE } from '@/core/lists/listSource';
import { usePagedList } from '@/core/lists/usePagedList';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import { findFeed } from './feed';
import { toRows } from './rows';

const source = byCursor(GetNotificationsDocument, { apolloQueryKey: 'regular' }, findFeed);

/** The notifications by day. */
export function useNotifications() {
  const feed = usePagedList(source);
  const rows = useParseQuery(feed, toRows);

  // What the app doesn't know draws nothing, and a list that doesn't fill the screen can't be scrolled.
  const isShort =
    rows.data !== undefined &&
    rows.data.length < PAGE_SIZE &&
    feed.hasMore &&
    !feed.isLoadingMore &&
    !feed.hasFailedToLoadMore;
  const latest = useUpdatingRef(feed);
  useEffect(() => {
    if (isShort) latest.current.loadMore();
  }, [isShort, latest]);

  return rows;
}
