import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { CustomerQueryFragment } from './CustomerQueryFragment';
import type * as T from './types';
export const TradespersonCustomersDocument: TypedDocumentNode<T.TradespersonCustomers, T.TradespersonCustomersVariables> = doc({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"TradespersonCustomers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tradesperson"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"customers"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"CustomerQueryFragment"}}]}}]}}]}}, CustomerQueryFragment);
export const useTradespersonCustomers = (options?: Apollo.QueryHookOptions<T.TradespersonCustomers, T.TradespersonCustomersVariables>) => Apollo.useQuery<T.TradespersonCustomers, T.TradespersonCustomersVariables>(TradespersonCustomersDocument, options);
export const useTradespersonCustomersLazyQuery = (options?: Apollo.useLazyQuery.Options<T.TradespersonCustomers, T.TradespersonCustomersVariables>) => Apollo.useLazyQuery<T.TradespersonCustomers, T.TradespersonCustomersVariables>(TradespersonCustomersDocument, options);
