/*
 * Deletes an invoice by its required id; the typed document says what is sent and the hook makes
 * it callable from a component.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * Only the id comes back. Receiving it does not by itself remove an invoice from an Apollo cache,
 * so lists already on screen need an eviction, an update or a refetch.
 */
export const DeleteInvoiceDocument: TypedDocumentNode<T.DeleteInvoice, T.DeleteInvoiceVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"DeleteInvoice"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"id"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"ID"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"deleteInvoice"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"id"},"value":{"kind":"Variable","name":{"kind":"Name","value":"id"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}}]}}]}});
export const useDeleteInvoice = (options?: Apollo.useMutation.Options<T.DeleteInvoice, T.DeleteInvoiceVariables>) => Apollo.useMutation<T.DeleteInvoice, T.DeleteInvoiceVariables>(DeleteInvoiceDocument, options);
