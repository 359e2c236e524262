import { useState } from 'react';
import { useGoBackConfirmation } from '@/core/navigation/useGoBackConfirmation';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import {
  hasAddressDataChanged,
  hasContactDataChanged,
  toCustomerForm,
} from '@/customers/customerForm';
import { toUpdateCustomerInput } from '@/customers/customerInput';
import { useCustomer, type Customer } from '@/customers/useCustomer';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { CustomerEditor } from './CustomerEditor';
import { useEditCustomer, useRemoveCustomer } from './useCustomerWrites';

export function EditContactScreen() {
  const { customerId } = useRouteParams('EditContact');
  const { customer, customerQuery } = useCustomer(customerId);
  if (customer) return <Editor customer={customer} />;

  return (
    <Screen
      testID="edit-contact-screen"
      title="Edit contact"
      back
      query={customerQuery}
      failure="Failed to load contact details."
    />
  );
}

function Editor({ customer }: { customer: Customer }) {
  const [form, setForm] = useState(() => toCustomerForm(customer));
  const [editCustomer, isSaving] = useEditCustomer();
  const [removeCustomer, isRemoving] = useRemoveCustomer();
  useGoBackConfirmation(
    () =>
      hasContactDataChanged(form.contact, customer) ||
      hasAddressDataChanged(form.addresses, customer),
  );

  return (
    <CustomerEditor
      title="Edit contact"
      testID="edit-contact-screen"
      form={form}
      onChange={setForm}
      onSave={() => editCustomer({ input: toUpdateCustomerInput(form, customer) })}
      busy={isSaving || isRemoving}
    >
      <ActionCard
        label="Delete Contact"
        icon="trash"
        color="error"
        onPress={() => removeCustomer({ customerId: customer.id })}
      />
    </CustomerEditor>
  );
}
