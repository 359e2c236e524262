import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
export const TradespersonCreatedAtDocument: TypedDocumentNode<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables> = doc({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"TradespersonCreatedAt"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tradesperson"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"createdAt"}}]}}]}});
export const useTradespersonCreatedAt = (options?: Apollo.QueryHookOptions<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>) => Apollo.useQuery<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>(TradespersonCreatedAtDocument, options);
export const useTradespersonCreatedAtLazyQuery = (options?: Apollo.useLazyQuery.Options<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>) => Apollo.useLazyQuery<T.TradespersonCreatedAt, T.TradespersonCreatedAtVariables>(TradespersonCreatedAtDocument, options);
