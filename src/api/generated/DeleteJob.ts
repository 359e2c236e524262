/*
 * Deletes a job by id and returns that id, which tells the caller which job the answer belongs to.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
export const DeleteJobDocument: TypedDocumentNode<T.DeleteJob, T.DeleteJobVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteJob"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteJob"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
/**
 * Rendering a component with this hook sends nothing; the mutation goes out when the function it
 * returns is called. The id can be given in the options here or at that call.
 */
export const useDeleteJob = (options?: Apollo.useMutation.Options<T.DeleteJob, T.DeleteJobVariables>) => Apollo.useMutation<T.DeleteJob, T.DeleteJobVariables>(DeleteJobDocument, options);
