import { useState } from 'react';
import { ActionCard } from './ActionCard';
import {
  ExpandedDropdown,
  getOptionObjects,
  getSelectedOptionLabel,
  type ChoiceOptions,
} from './ExpandedDropdown';
import { isNullOrUndefined } from './predicates';

type ChoiceDropdownProps = {
  label: string;
  options: ChoiceOptions;
  value?: string | null;
  onValueChange?: (value: string) => void;
  /** The field needs attention. */
  validationStatus?: boolean;
  testID?: string;
};

/** A choice that unfolds in its place; without a value it starts open. */
export function ChoiceDropdown({
  label,
  options,
  value,
  onValueChange,
  validationStatus,
  testID,
}: ChoiceDropdownProps) {
  const [chosen, setChosen] = useLastChosen(value);
  const [isExpanded, setIsExpanded] = useState(isNullOrUndefined(value));
  const choices = getOptionObjects(options);

  if (!isExpanded)
    return (
      <ActionCard
        testID={testID}
        title={label}
        label={getSelectedOptionLabel(chosen, choices)}
        boldLabel={false}
        icon="arrowDown"
        onPress={() => setIsExpanded(true)}
      />
    );

  return (
    <ExpandedDropdown
      testID={testID}
      label={label}
      options={choices}
      value={chosen}
      validationStatus={validationStatus}
      onOptionPress={(option) => {
        setChosen(option);
        setIsExpanded(false);
        onValueChange?.(option);
      }}
    />
  );
}

/** What was chosen here, until the caller's value changes. */
function useLastChosen(value: ChoiceDropdownProps['value']) {
  const [given, setGiven] = useState(value);
  const [chosen, setChosen] = useState(value);
  if (given !== value) {
    setGiven(value);
    setChosen(value);
  }
  return [given === value ? chosen : value, setChosen] as const;
}
