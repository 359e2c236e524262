/*
 * Loads the skills trainer content as sections with named skill values, either while rendering or
 * when asked.
 */
import type { TypedDocumentNode } from '@apollo/client';
import * as Apollo from '../apollo';
import { doc } from '../doc';
import type * as T from './types';
/**
 * No id is selected at either level. Under Apollo's default keys the sections and skills are then
 * stored inside the query's own result, not as shared entries, so another query's answer will not
 * update them.
 */
export const SkillsTrainerDocument: TypedDocumentNode<T.SkillsTrainer, T.SkillsTrainerVariables> = doc({"kind":"OperationDefinition","operation":"query","name":{"kind":"Name","value":"SkillsTrainer"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"skillsTrainer"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"section"}},{"kind":"Field","name":{"kind":"Name","value":"skills"},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"name"}},{"kind":"Field","name":{"kind":"Name","value":"value"}}]}}]}}]}});
export const useSkillsTrainer = (options?: Apollo.QueryHookOptions<T.SkillsTrainer, T.SkillsTrainerVariables>) => Apollo.useQuery<T.SkillsTrainer, T.SkillsTrainerVariables>(SkillsTrainerDocument, options);
export const useSkillsTrainerLazyQuery = (options?: Apollo.useLazyQuery.Options<T.SkillsTrainer, T.SkillsTrainerVariables>) => Apollo.useLazyQuery<T.SkillsTrainer, T.SkillsTrainerVariables>(SkillsTrainerDocument, options);
