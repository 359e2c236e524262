/*
 * Loads one job sheet by id in the shape of JobSheetFragment. The same document serves a hook that
 * asks as part of rendering and one that waits for a call.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { JobSheetFragment } from './JobSheetFragment';
import type * as T from './types';
/**
 * JobSheetFragment is passed in next to the operation since the selection refers to it by name
 * only.
 */
export const JobSheetDetailsDocument: TypedDocumentNode<T.JobSheetDetails, T.JobSheetDetailsVariables> = doc({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"JobSheetDetails"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"jobSheet"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"JobSheetFragment"}}]}}]}}, JobSheetFragment);
/**
 * A caller must supply variables or skip. That catches a forgotten id while compiling, where the
 * non-null variable would otherwise fail only once the request is made.
 */
export const useJobSheetDetails = (options: Apollo.QueryHookOptions<T.JobSheetDetails, T.JobSheetDetailsVariables> & ({ variables: T.JobSheetDetailsVariables } | { skip: boolean })) => Apollo.useQuery<T.JobSheetDetails, T.JobSheetDetailsVariables>(JobSheetDetailsDocument, options);
/**
 * Options may be left out, because the id can be given when the returned function is called.
 */
export const useJobSheetDetailsLazyQuery = (options?: Apollo.useLazyQuery.Options<T.JobSheetDetails, T.JobSheetDetailsVariables>) => Apollo.useLazyQuery<T.JobSheetDetails, T.JobSheetDetailsVariables>(JobSheetDetailsDocument, options);
