/*
 * Sends attachments by email from a single required input object, and gives the caller a plain
 * value as the answer.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * No selection set follows the field, so the result is a scalar or enum under the key
 * sendAttachmentsAsEmail. Adding subfields here would make the document invalid unless the
 * schema's return type became an object.
 */
export const SendAttachmentsAsEmailDocument: TypedDocumentNode<T.SendAttachmentsAsEmail, T.SendAttachmentsAsEmailVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"SendAttachmentsAsEmail"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"EmailAttachmentsInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"sendAttachmentsAsEmail"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}]}]}});
export const useSendAttachmentsAsEmail = (options?: Apollo.useMutation.Options<T.SendAttachmentsAsEmail, T.SendAttachmentsAsEmailVariables>) => Apollo.useMutation<T.SendAttachmentsAsEmail, T.SendAttachmentsAsEmailVariables>(SendAttachmentsAsEmailDocument, options);
