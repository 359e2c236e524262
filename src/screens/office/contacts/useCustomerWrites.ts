import type { ApolloClient } from '@apollo/client';
import { CreateCustomerDocument } from '@/api/generated/CreateCustomer';
import { DeleteCustomerDocument } from '@/api/generated/DeleteCustomer';
import { TradespersonCustomersDocument } from '@/api/generated/TradespersonCustomers';
import { UpdateCustomerDocument } from '@/api/generated/UpdateCustomer';
import type { Added } from '@/core/data/lists';
import type { FormDraft } from '@/core/drafts/useDraft';
import { useNavigation } from '@/core/navigation/useNavigation';
import { EmptyAnswerError, isUnanswered } from '@/core/writes/sendOnce';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { useWrite } from '@/core/writes/useWrite';
import { changeCreated, findCreated, findDeleted, findUpdated } from '@/customers/findSaved';
import { sortByLastName } from '@/customers/listedContacts';
import type { Customer } from '@/customers/useCustomer';

export const useCreateNewCustomer = (draft: FormDraft, success?: string) =>
  useWrite(CreateCustomerDocument, {
    draft,
    success,
    failure: (error) =>
      isUnanswered(error)
        ? "No answer. Save again: the contact won't be made twice"
        : 'Failed create new contact',
    check({ createCustomer }) {
      if (!createCustomer) throw new EmptyAnswerError('The gateway answered without a customer');
    },
    findMade: findCreated,
    change: changeCreated,
    add: ({ createCustomer }, _, client) => toNewRow(createCustomer!, client),
    refetch: ['TradespersonCustomers'],
    event: ({ createCustomer }) => ['Customer created', describe(createCustomer!)],
  });

/** Where the gateway is going to list them, so that no row moves under a thumb. */
function toNewRow({ id, contact }: Customer, client: ApolloClient): Added {
  const { tradesperson } = client.readQuery({ query: TradespersonCustomersDocument }) ?? {};
  const before = tradesperson?.customers?.filter(
    (other) => sortByLastName(other.contact.fullName, contact.fullName) < 0,
  );
  return {
    lists: ['customers'],
    item: { __typename: 'Customer', id },
    place: before?.length,
  };
}

const describe = ({ id, notes, contact, customerAddresses }: Customer) => {
  const hasNumber = (wanted: string) =>
    contact.phoneNumberList.some(({ label }) => label === wanted);
  return {
    customer_id: id,
    is_company_name_completed: Boolean(contact.companyName),
    is_email_completed: Boolean(contact.emailAddress),
    is_mobile_completed: hasNumber('mobile'),
    is_landline_completed: hasNumber('landline'),
    is_address_added: customerAddresses.length > 0,
    count_of_addresses: customerAddresses.length,
    is_notes_added: Boolean(notes),
    selected_screen_name: 'AddNewContact',
  };
};

export const useEditCustomer = () =>
  useWrite(UpdateCustomerDocument, {
    success: 'Contact updated',
    failure: 'Failed to update contact',
    findMade: findUpdated,
  });

const deletion = {
  title: 'Delete Contact',
  message: 'Are you sure you want to delete this contact?',
  no: 'Cancel',
  yes: 'Delete',
  isFinal: true,
};

export function useRemoveCustomer(onGone: () => void) {
  const { navigate, rawNavigation } = useNavigation();
  return useConfirmedWrite(DeleteCustomerDocument, deletion, {
    success: 'Contact deleted',
    failure: 'Failed to delete the contact',
    findMade: findDeleted,
    evict: (_, { customerId }) => [{ __typename: 'Customer', id: customerId }],
    onDone() {
      onGone();
      if (rawNavigation.isFocused()) navigate('Contacts');
    },
  });
}
