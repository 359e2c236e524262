/*
 * Defines the rule and args selection on RuleDef, which operations include by spreading the name
 * RuleFragment.
 */
import { doc } from '../doc';
export const RuleFragment = doc({"kind":"FragmentDefinition","name":{"kind":"Name","value":"RuleFragment"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"RuleDef"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"rule"}},{"kind":"Field","name":{"kind":"Name","value":"args"}}]}});
