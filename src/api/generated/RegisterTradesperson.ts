/*
 * Registers a tradesperson from one required input object and returns the mutation's bare value.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The operation name starts with a lower-case letter, unlike the constant and its types, so
 * anything that matches on operation names must use registerTradesperson. The field has no
 * selection set, which GraphQL allows only for a scalar or enum result.
 */
export const RegisterTradespersonDocument: TypedDocumentNode<T.RegisterTradesperson, T.RegisterTradespersonVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"registerTradesperson"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"RegisterTradespersonInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"registerTradesperson"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useRegisterTradesperson = (options?: Apollo.useMutation.Options<T.RegisterTradesperson, T.RegisterTradespersonVariables>) => Apollo.useMutation<T.RegisterTradesperson, T.RegisterTradespersonVariables>(RegisterTradespersonDocument, options);
