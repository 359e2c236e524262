/*
 * Deletes a quote by id through a mutation document and a hook that share the same result and
 * variables types.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The variable name id appears both in the definition and in the argument, and the two must stay
 * equal. Callers pass the same name, as in { id: "7" }, so renaming it also affects the variables
 * type.
 */
export const DeleteQuoteDocument: TypedDocumentNode<T.DeleteQuote, T.DeleteQuoteVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteQuote"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteQuote"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
export const useDeleteQuote = (options?: Apollo.useMutation.Options<T.DeleteQuote, T.DeleteQuoteVariables>) => Apollo.useMutation<T.DeleteQuote, T.DeleteQuoteVariables>(DeleteQuoteDocument, options);
