import { useDraft } from '@/core/drafts/useDraft';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { useLastKnown } from '@/core/react/hooks';
import {
  hasAddressDataChanged,
  hasContactDataChanged,
  toComparable,
  toCustomerForm,
} from '@/customers/customerForm';
import { useCustomer, type Customer } from '@/customers/useCustomer';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { CustomerEditor } from './CustomerEditor';
import { useRemoveCustomer, useSaveCustomer } from './useCustomerWrites';

export function EditContactScreen() {
  const { customerId } = useRouteParams('EditContact');
  const { customer, customerQuery } = useCustomer(customerId);
  // Deleted elsewhere, they can be made again of what is on the form.
  const known = useLastKnown(customer);
  if (known) return <Editor customer={known} isGone={!customer} />;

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

function Editor({ customer, isGone }: { customer: Customer; isGone: boolean }) {
  const { navigate } = useNavigation();
  const draft = useDraft(`customer/${customer.id}`, () => toCustomerForm(customer), {
    toComparable,
  });
  function isChanged() {
    const { contact, addresses } = draft.getState().values;
    return hasContactDataChanged(contact, customer) || hasAddressDataChanged(addresses, customer);
  }
  const save = useSaveCustomer(draft);
  const [remove, isRemoving] = useRemoveCustomer(draft.discard);

  return (
    <CustomerEditor
      title="Edit contact"
      testID="edit-contact-screen"
      draft={{ ...draft, isChanged }}
      save={() => save(customer.id)}
      onSaved={({ id }) => navigate('ContactDetails', { customerId: id })}
      busy={isRemoving}
    >
      {!isGone && (
        <ActionCard
          label="Delete Contact"
          icon="trash"
          color="error"
          onPress={() => remove({ customerId: customer.id })}
        />
      )}
    </CustomerEditor>
  );
}
