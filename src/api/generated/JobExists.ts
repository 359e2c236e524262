/*
 * Asks for a job by id and selects nothing but its id, which keeps the answer small when only the
 * job's presence matters. One hook asks on render, the other when called.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
export const JobExistsDocument: TypedDocumentNode<T.JobExists, T.JobExistsVariables> = doc({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"JobExists"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"job"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
/**
 * The options are required here, and must hold either the variables or a skip flag, so a component
 * that has no id yet can still call the hook on each render and hold the query back.
 */
export const useJobExists = (options: Apollo.QueryHookOptions<T.JobExists, T.JobExistsVariables> & ({ variables: T.JobExistsVariables } | { skip: boolean })) => Apollo.useQuery<T.JobExists, T.JobExistsVariables>(JobExistsDocument, options);
export const useJobExistsLazyQuery = (options?: Apollo.useLazyQuery.Options<T.JobExists, T.JobExistsVariables>) => Apollo.useLazyQuery<T.JobExists, T.JobExistsVariables>(JobExistsDocument, options);
