/*
 * Creates a record from a required input and reads it back with the fragment named for the record
 * details screen, so the answer carries the fields which that fragment selects.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { RecordDetailsScreenRecordFragment } from './RecordDetailsScreenRecordFragment';
import type * as T from './types';
/**
 * The operation has a single root field, createRecord, whose answer depends wholly on the spread
 * fragment. A change to that fragment therefore changes what this mutation fetches, as well as any
 * other operation that spreads it.
 */
export const CreateRecordDocument: TypedDocumentNode<T.CreateRecord, T.CreateRecordVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"CreateRecord"},"variableDefinitions":[{"kind":"VariableDefinition","variable":{"kind":"Variable","name":{"kind":"Name","value":"input"}},"type":{"kind":"NonNullType","type":{"kind":"NamedType","name":{"kind":"Name","value":"RecordInput"}}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"createRecord"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"input"},"value":{"kind":"Variable","name":{"kind":"Name","value":"input"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"RecordDetailsScreenRecordFragment"}}]}}]}}, RecordDetailsScreenRecordFragment);
export const useCreateRecord = (options?: Apollo.useMutation.Options<T.CreateRecord, T.CreateRecordVariables>) => Apollo.useMutation<T.CreateRecord, T.CreateRecordVariables>(CreateRecordDocument, options);
