import { useState, type ReactNode } from 'react';
import { saysYes } from '@/core/writes/saysYes';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { AddressLookupModal } from './AddressLookupModal';
import {
  replaceLines,
  setContactField,
  type AddressFormData,
  type ContactFormData,
  type CustomerForm,
} from './customerForm';

type Props = {
  form: CustomerForm;
  onChange(form: CustomerForm): void;
  /** Below the fields. */
  children?: ReactNode;
};

/** The fields of a customer, for adding and for editing one. */
export function CustomerFields({ form, onChange, children }: Props) {
  const { contact, addresses } = form;
  const setAddresses = (next: CustomerForm['addresses']) => onChange({ ...form, addresses: next });
  const bind = (field: keyof ContactFormData) => {
    const held = contact[field];
    return {
      value: typeof held === 'object' ? held.phoneNumber : held,
      onValueChange: (text: string) =>
        onChange({ ...form, contact: setContactField(contact, field, text) }),
    };
  };

  return (
    <Stack spaceBetween={3} spaceAfter={8}>
      <Stack dividers>
        <Input label="Contact Name" mandatory autoCapitalize="words" {...bind('fullName')} />
        <Input label="Company Name" autoCapitalize="words" {...bind('companyName')} />
      </Stack>
      <Stack dividers>
        <Input label="Email" type="email-address" autoCapitalize="none" {...bind('emailAddress')} />
        <Input label="Mobile" type="phone-pad" returnKeyCloseKeyboard {...bind('mobile')} />
        <Input label="Landline" type="phone-pad" returnKeyCloseKeyboard {...bind('landline')} />
      </Stack>
      {addresses.map((address, index) => (
        <AddressFields
          key={address.id ?? index}
          address={address}
          onChange={(next) =>
            setAddresses(addresses.map((each, at) => (at === index ? next : each)))
          }
          onDelete={() => setAddresses(addresses.filter((_, at) => at !== index))}
        />
      ))}
      <ActionCard
        label="Add Address"
        icon="plus"
        onPress={() => setAddresses([...addresses, {}])}
      />
      <Input label="Notes" multiline icon="pencil" {...bind('notes')} />
      {children}
    </Stack>
  );
}

type AddressProps = {
  address: AddressFormData;
  onChange(address: AddressFormData): void;
  onDelete(): void;
};

/** One address of a customer's form: found by the lookup first, then its lines can be changed. */
function AddressFields({ address, onChange, onDelete }: AddressProps) {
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
