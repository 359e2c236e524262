import { useDraft } from '@/core/drafts/useDraft';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import {
  hasAddressDataChanged,
  hasContactDataChanged,
  toCustomerForm,
} from '@/customers/customerForm';
import { useCustomer, type Customer } from '@/customers/useCustomer';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { CustomerEditor } from './CustomerEditor';
import { useChangeCustomer, useRemoveCustomer } from './useCustomerWrites';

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
  const { navigate } = useNavigation();
  const draft = useDraft(`customer/${customer.id}`, () => toCustomerForm(customer));
  function isChanged() {
    const { contact, addresses } = draft.getState().values;
    return hasContactDataChanged(contact, customer) || hasAddressDataChanged(addresses, customer);
  }
  const change = useChangeCustomer(draft);
  const [remove, isRemoving] = useRemoveCustomer(draft.discard);

  return (
    <CustomerEditor
      title="Edit contact"
      testID="edit-contact-screen"
      draft={{ ...draft, isChanged }}
      save={() => change(customer.id)}
      onSaved={() => navigate('ContactDetails', { customerId: customer.id })}
      busy={isRemoving}
    >
      <ActionCard
        label="Delete Contact"
        icon="trash"
        color="error"
        onPress={() => remove({ customerId: customer.id })}
      />
    </CustomerEditor>
  );
}
