/*
 * Pairs the createQuote mutation with a hook, so a component gets typed input and a typed quote
 * result without handling the document itself.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { QuoteFragment } from './QuoteFragment';
import type * as T from './types';
/**
 * The selection holds nothing but the spread of QuoteFragment, so the fields read back are changed
 * in the fragment, not here. Leaving out the second argument would leave that spread without a
 * definition.
 */
export const CreateQuoteDocument: TypedDocumentNode<T.CreateQuote, T.CreateQuoteVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateQuote"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"QuoteInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createQuote"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"QuoteFragment"}}]}}]}}, QuoteFragment);
export const useCreateQuote = (options?: Apollo.useMutation.Options<T.CreateQuote, T.CreateQuoteVariables>) => Apollo.useMutation<T.CreateQuote, T.CreateQuoteVariables>(CreateQuoteDocument, options);
