// Every operation of the gateway, and what screens do with a query's result.
// Types and enum tables are in `@/api/types`: a fragment's type has the same name as its document.
export * from './generated/operations';
export {
  isNetworkRequestInFlight,
  isQueryInFlight,
  PullToRefreshProvider,
  usePullToRefreshQuery,
} from './pullToRefresh';
export * from './queryResults';
export { useQuery, type QueryHookOptions, type QueryResult } from './useQuery';
