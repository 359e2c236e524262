/*
 * Fetches the authUrl for QuickBooks from the gateway, with no variables to supply.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
export const QuickBooksAuthUrlDocument: TypedDocumentNode<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables> = doc({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"QuickBooksAuthUrl"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"quickBooksAuthUrl"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"authUrl"}}]}}]}});
export const useQuickBooksAuthUrl = (options?: Apollo.QueryHookOptions<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>) => Apollo.useQuery<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>(QuickBooksAuthUrlDocument, options);
/**
 * The lazy form sends nothing until its function is called, which suits a URL wanted only after a
 * tap. In freshnessLink an answer to this query is noted under the key "QuickBooksAuthUrl {}", as
 * absent variables count as an empty object.
 */
export const useQuickBooksAuthUrlLazyQuery = (options?: Apollo.useLazyQuery.Options<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>) => Apollo.useLazyQuery<T.QuickBooksAuthUrl, T.QuickBooksAuthUrlVariables>(QuickBooksAuthUrlDocument, options);
