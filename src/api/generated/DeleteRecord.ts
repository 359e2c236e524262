/*
 * Deletes one record by its required id and asks for no more than the id in return.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * When this request passes through freshnessLink, it clears every noted answer time once it ends,
 * even on failure. A query answered two seconds earlier then no longer counts as fresh, so a
 * record list can be asked for again.
 */
export const DeleteRecordDocument: TypedDocumentNode<T.DeleteRecord, T.DeleteRecordVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteRecord"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteRecord"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
export const useDeleteRecord = (options?: Apollo.useMutation.Options<T.DeleteRecord, T.DeleteRecordVariables>) => Apollo.useMutation<T.DeleteRecord, T.DeleteRecordVariables>(DeleteRecordDocument, options);
