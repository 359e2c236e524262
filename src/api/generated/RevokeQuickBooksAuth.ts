/*
 * Revokes the QuickBooks authorisation with a mutation that takes no variables.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The field is a leaf without a selection set, so its value is read directly from the result's
 * revokeQuickBooksAuth key, with no object around it.
 */
export const RevokeQuickBooksAuthDocument: TypedDocumentNode<T.RevokeQuickBooksAuth, T.RevokeQuickBooksAuthVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RevokeQuickBooksAuth"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"revokeQuickBooksAuth"}}]}});
export const useRevokeQuickBooksAuth = (options?: Apollo.useMutation.Options<T.RevokeQuickBooksAuth, T.RevokeQuickBooksAuthVariables>) => Apollo.useMutation<T.RevokeQuickBooksAuth, T.RevokeQuickBooksAuthVariables>(RevokeQuickBooksAuthDocument, options);
