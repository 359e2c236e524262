/*
 * Sends the createCustomer mutation and reads back whatever CustomerMutationFragment selects; the
 * typed document and the hook share one pair of result and variables types.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { CustomerMutationFragment } from './CustomerMutationFragment';
import type * as T from './types';
/**
 * The input variable is declared without a non-null wrapper, so GraphQL itself accepts a missing
 * or null input here. The fragment is handed to doc as well because the selection only spreads it
 * by name.
 */
export const CreateCustomerDocument: TypedDocumentNode<T.CreateCustomer, T.CreateCustomerVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateCustomer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NamedType","name":{"kind":"Name","value":"CreateCustomerInput"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createCustomer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"CustomerMutationFragment"}}]}}]}}, CustomerMutationFragment);
export const useCreateCustomer = (options?: Apollo.useMutation.Options<T.CreateCustomer, T.CreateCustomerVariables>) => Apollo.useMutation<T.CreateCustomer, T.CreateCustomerVariables>(CreateCustomerDocument, options);
