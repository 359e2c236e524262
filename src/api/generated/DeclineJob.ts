/*
 * Declines one job by its id and reads back only that id, by way of a hook that fixes the document
 * and its types.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The id is required and a null is rejected before the field runs. No other job field is selected,
 * so a caller that needs the job's new state has to fetch it separately.
 */
export const DeclineJobDocument: TypedDocumentNode<T.DeclineJob, T.DeclineJobVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeclineJob"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"declineJob"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
export const useDeclineJob = (options?: Apollo.useMutation.Options<T.DeclineJob, T.DeclineJobVariables>) => Apollo.useMutation<T.DeclineJob, T.DeclineJobVariables>(DeclineJobDocument, options);
