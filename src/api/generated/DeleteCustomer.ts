/*
 * Deletes one customer and reads back its customerId, with the hook passing the caller's options
 * on unchanged.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The answer is selected as customerId, not id. Apollo's default cache key is built from id or
 * _id, so under that default this answer is not matched to a cached customer, and the caller has
 * to update lists that still show it.
 */
export const DeleteCustomerDocument: TypedDocumentNode<T.DeleteCustomer, T.DeleteCustomerVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteCustomer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"customerId"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteCustomer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"customerId"},"value":{"kind":"Variable","name":{"kind":"Name","value":"customerId"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"customerId"}}]}}]}});
export const useDeleteCustomer = (options?: Apollo.useMutation.Options<T.DeleteCustomer, T.DeleteCustomerVariables>) => Apollo.useMutation<T.DeleteCustomer, T.DeleteCustomerVariables>(DeleteCustomerDocument, options);
