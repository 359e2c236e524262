// What the generated operations are made from: the data client's own functions, and our `useQuery`.
export * from '@apollo/client/react';
export { useQuery, type QueryHookOptions } from './useQuery';
