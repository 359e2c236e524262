import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { CustomerMutationFragment } from './CustomerMutationFragment';
import type * as T from './types';
export const UpdateCustomerDocument: TypedDocumentNode<T.UpdateCustomer, T.UpdateCustomerVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"UpdateCustomer"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"UpdateCustomerInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"updateCustomer"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"CustomerMutationFragment"}}]}}]}}, CustomerMutationFragment);
export const useUpdateCustomer = (options?: Apollo.useMutation.Options<T.UpdateCustomer, T.UpdateCustomerVariables>) => Apollo.useMutation<T.UpdateCustomer, T.UpdateCustomerVariables>(UpdateCustomerDocument, options);
