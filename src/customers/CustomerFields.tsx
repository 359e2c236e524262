import type { ReactNode } from 'react';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Input } from '@/ui/kit/Input';
import { Stack } from '@/ui/kit/Stack';
import { AddressFields } from './AddressFields';
import { setContactField, type ContactFormData, type CustomerForm } from './customerForm';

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
