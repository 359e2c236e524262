import { useState } from 'react';
import { saysYes } from '@/core/writes/useConfirmedWrite';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { AddressLookupModal } from './AddressLookupModal';
import { replaceLines, type AddressFormData } from './customerForm';

type Props = {
  address: AddressFormData;
  onChange(address: AddressFormData): void;
  onDelete(): void;
};

/** One address of a customer's form: found by the lookup first, then its lines can be changed. */
export function AddressFields({ address, onChange, onDelete }: Props) {
  const [isLookingUp, setIsLookingUp] = useState(false);
  const bind = (line: 'line1' | 'line2' | 'town' | 'postcode') => ({
    value: address[line] ?? '',
    onValueChange: (text: string) => onChange({ ...address, [line]: text }),
  });

  const remove = async () => {
    if (await saysYes(deletion)) onDelete();
  };

  return (
    <Stack dividers>
      <ActionCard
        title="autocomplete address"
        placeholder="Tap to search address"
        icon="search"
        testID="autocomplete-address-input-field"
        onPress={() => setIsLookingUp(true)}
      />
      {Object.keys(address).length > 0 && (
        <Stack dividers>
          <Input label="Address line 1" autoCapitalize="words" {...bind('line1')} />
          <Input label="Address line 2" autoCapitalize="words" {...bind('line2')} />
          <Input label="Town/City" autoCapitalize="words" {...bind('town')} />
          <Input label="Postcode" autoCapitalize="characters" {...bind('postcode')} />
        </Stack>
      )}
      <ActionCard label="Delete Address" icon="trash" color="error" onPress={remove} />
      {isLookingUp && (
        <AddressLookupModal
          closeModal={() => setIsLookingUp(false)}
          setAddress={(found) => {
            onChange(replaceLines(address, found));
            setIsLookingUp(false);
          }}
        />
      )}
    </Stack>
  );
}

const deletion = {
  title: 'Remove Address',
  message: 'Are you sure you want to delete this address?',
  no: 'Cancel',
  yes: 'Delete',
  isFinal: true,
};
