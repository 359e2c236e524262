/*
 * Starts a job by its required id and reads back the id together with startedAt.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * Selecting startedAt with the id matters: Apollo's default cache merges it into the cached job
 * with that id, so a screen showing the job gets the start time without another query. Without
 * startedAt the cached job would keep its old value.
 */
export const StartJobDocument: TypedDocumentNode<T.StartJob, T.StartJobVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"StartJob"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"startJob"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"startedAt"}}]}}]}});
export const useStartJob = (options?: Apollo.useMutation.Options<T.StartJob, T.StartJobVariables>) => Apollo.useMutation<T.StartJob, T.StartJobVariables>(StartJobDocument, options);
