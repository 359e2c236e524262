/*
 * Asks for a new login link for a given user and reads back the userId.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The link is not part of the selected answer, so a caller learns only which user the request was
 * for. The variable is called userId, not id, and must be given under that name, as in { userId:
 * "7" }; null is rejected.
 */
export const RenewLoginLinkDocument: TypedDocumentNode<T.RenewLoginLink, T.RenewLoginLinkVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"RenewLoginLink"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"userId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"renewLoginLink"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"userId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"userId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"userId"}}]}}]}});
export const useRenewLoginLink = (options?: Apollo.useMutation.Options<T.RenewLoginLink, T.RenewLoginLinkVariables>) => Apollo.useMutation<T.RenewLoginLink, T.RenewLoginLinkVariables>(RenewLoginLinkDocument, options);
