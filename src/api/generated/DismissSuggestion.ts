/*
 * Dismisses one suggestion by id and reads the id back, leaving any change to what is shown to the
 * calling component.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The answer has no field that says the suggestion is dismissed. With only the id to go on, a
 * cached suggestion keeps its other fields as they were until the caller updates the cache or
 * fetches again.
 */
export const DismissSuggestionDocument: TypedDocumentNode<T.DismissSuggestion, T.DismissSuggestionVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DismissSuggestion"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"dismissSuggestion"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
export const useDismissSuggestion = (options?: Apollo.useMutation.Options<T.DismissSuggestion, T.DismissSuggestionVariables>) => Apollo.useMutation<T.DismissSuggestion, T.DismissSuggestionVariables>(DismissSuggestionDocument, options);
