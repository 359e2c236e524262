/*
 * Sends the privateJobsInterestOptIn mutation without variables and reads back the interest,
 * including both the opt-in and the wait list times.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * Because the id is selected with the other fields, Apollo's default cache merges the answer into
 * an entry of the same type and id, and components watching that entry see the new values.
 */
export const PrivateJobsInterestOptInDocument: TypedDocumentNode<T.PrivateJobsInterestOptIn, T.PrivateJobsInterestOptInVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"PrivateJobsInterestOptIn"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"privateJobsInterestOptIn"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"optedInAt"}},{"kind":"Field","name":{"kind":"Name","value":"onWaitListAt"}},{"kind":"Field","name":{"kind":"Name","value":"numberOfDaysRemaining"}}]}}]}});
export const usePrivateJobsInterestOptIn = (options?: Apollo.useMutation.Options<T.PrivateJobsInterestOptIn, T.PrivateJobsInterestOptInVariables>) => Apollo.useMutation<T.PrivateJobsInterestOptIn, T.PrivateJobsInterestOptInVariables>(PrivateJobsInterestOptInDocument, options);
