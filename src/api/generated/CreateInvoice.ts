/*
 * Creates an invoice from one input object and gets it back in the shape of InvoiceFragment,
 * through a hook bound to the document.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { InvoiceFragment } from './InvoiceFragment';
import type * as T from './types';
/**
 * The input is non-null, so a request without it is rejected before createInvoice runs. The spread
 * name must match the name inside InvoiceFragment's own definition, or the selection cannot be
 * resolved.
 */
export const CreateInvoiceDocument: TypedDocumentNode<T.CreateInvoice, T.CreateInvoiceVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateInvoice"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"InvoiceInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createInvoice"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"InvoiceFragment"}}]}}]}}, InvoiceFragment);
export const useCreateInvoice = (options?: Apollo.useMutation.Options<T.CreateInvoice, T.CreateInvoiceVariables>) => Apollo.useMutation<T.CreateInvoice, T.CreateInvoiceVariables>(CreateInvoiceDocument, options);
