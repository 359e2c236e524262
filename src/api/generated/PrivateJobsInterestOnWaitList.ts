/*
 * Sends the privateJobsInterestOnWaitList mutation, which needs no variables, and reads back the
 * resulting interest with its dates and remaining days.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * The four selected fields are the same as those of the PrivateJobsInterestOptIn mutation, so code
 * that reads one answer can read the other. A field added to just one of them would break that
 * match.
 */
export const PrivateJobsInterestOnWaitListDocument: TypedDocumentNode<T.PrivateJobsInterestOnWaitList, T.PrivateJobsInterestOnWaitListVariables> = doc({"kind":"OperationDefinition","operation":"mutation","name":{"kind":"Name","value":"PrivateJobsInterestOnWaitList"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"privateJobsInterestOnWaitList"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"optedInAt"}},{"kind":"Field","name":{"kind":"Name","value":"onWaitListAt"}},{"kind":"Field","name":{"kind":"Name","value":"numberOfDaysRemaining"}}]}}]}});
export const usePrivateJobsInterestOnWaitList = (options?: Apollo.useMutation.Options<T.PrivateJobsInterestOnWaitList, T.PrivateJobsInterestOnWaitListVariables>) => Apollo.useMutation<T.PrivateJobsInterestOnWaitList, T.PrivateJobsInterestOnWaitListVariables>(PrivateJobsInterestOnWaitListDocument, options);
