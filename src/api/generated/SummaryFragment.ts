import { doc } from '../doc';
export const SummaryFragment = doc({"kind":"FragmentDefinition","name":{"kind":"Name","value":"SummaryFragment"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"SummaryDef"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"type"}},{"kind":"Field","name":{"kind":"Name","value":"title"}}]}});
