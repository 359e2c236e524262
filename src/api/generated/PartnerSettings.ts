/*
 * Loads the partners of the tradesperson, each in the shape of PartnerFragment, either on render
 * or on demand.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import { PartnerFragment } from './PartnerFragment';
import type * as T from './types';
/**
 * The query takes no variables. The tradesperson's id is selected beside the partners so that
 * Apollo's default cache can file them under that tradesperson and share them with other queries
 * that read the same entry.
 */
export const PartnerSettingsDocument: TypedDocumentNode<T.PartnerSettings, T.PartnerSettingsVariables> = doc({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"PartnerSettings"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"tradesperson"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"id"}},{"kind":"Field","name":{"kind":"Name","value":"partners"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"PartnerFragment"}}]}}]}}]}}, PartnerFragment);
/**
 * Options are optional, unlike in hooks for queries with a required variable, as there is nothing
 * the caller must supply.
 */
export const usePartnerSettings = (options?: Apollo.QueryHookOptions<T.PartnerSettings, T.PartnerSettingsVariables>) => Apollo.useQuery<T.PartnerSettings, T.PartnerSettingsVariables>(PartnerSettingsDocument, options);
export const usePartnerSettingsLazyQuery = (options?: Apollo.useLazyQuery.Options<T.PartnerSettings, T.PartnerSettingsVariables>) => Apollo.useLazyQuery<T.PartnerSettings, T.PartnerSettingsVariables>(PartnerSettingsDocument, options);
