import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { useDataClient } from '@/core/data/client';
import { fetchNow } from '@/core/data/refetch';
import { useDraft } from '@/core/drafts/useDraft';
import { useSettle } from '@/core/drafts/useSettle';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import {
  hasAddressDataChanged,
  hasContactDataChanged,
  toCustomerForm,
  toUpdateCustomerInput,
} from '@/customers/customerForm';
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
  const { navigate } = useNavigation();
  const draft = useDraft(`customer/${customer.id}`, () => toCustomerForm(customer));
  function isChanged() {
    const { contact, addresses } = draft.getState().values;
    return hasContactDataChanged(contact, customer) || hasAddressDataChanged(addresses, customer);
  }
  const client = useDataClient();
  const settle = useSettle();
  const [edit] = useEditCustomer();
  async function save() {
    let stored = customer;
    const load = async () => {
      const data = await fetchNow(client, TradespersonCustomerDocument, { id: customer.id });
      if (!data?.tradesperson?.customer) throw new Error(`There is no customer ${customer.id}`);
      stored = data.tradesperson.customer;
      return toCustomerForm(stored);
    };
    const form = await settle(draft, load, 'Failed to update contact');
    return form && edit({ input: toUpdateCustomerInput(form, stored) });
  }
  const [remove, isRemoving] = useRemoveCustomer(draft.discard);

  return (
    <CustomerEditor
      title="Edit contact"
      testID="edit-contact-screen"
      draft={{ ...draft, isChanged }}
      save={save}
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
