/*
 * Declines several jobs in one request, taking a list of ids and reading back the ids field of the
 * answer.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * Neither the list nor its items may be null. For example, ["7", "8"] passes, ["7", null] is
 * rejected, and an empty list still satisfies the type, so a caller that wants at least one job
 * must check that itself.
 */
export const DeclineJobsDocument: TypedDocumentNode<T.DeclineJobs, T.DeclineJobsVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeclineJobs"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"ids"}},"type":{"kind":"NonNullType","type":{"kind":"ListType","type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"declineJobs"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"ids"},"value":{"kind":"Variable","name":{"kind":"Name","value":"ids"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"ids"}}]}}]}});
export const useDeclineJobs = (options?: Apollo.useMutation.Options<T.DeclineJobs, T.DeclineJobsVariables>) => Apollo.useMutation<T.DeclineJobs, T.DeclineJobsVariables>(DeclineJobsDocument, options);
