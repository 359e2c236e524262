import { DeleteCustomerDocument } from '@/api/generated/DeleteCustomer';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { UpdateCustomerDocument } from '@/api/generated/UpdateCustomer';
import { useDataClient } from '@/core/data/client';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { fetchNow } from '@/core/data/refetch';
import { newDraft } from '@/core/drafts/drawer';
import { unanswered } from '@/core/drafts/unanswered';
import type { FormDraft } from '@/core/drafts/useDraft';
import { useNavigation } from '@/core/navigation/useNavigation';
import { makeOrChange } from '@/core/writes/makeOrChange';
import { useConfirmedWrite } from '@/core/writes/useConfirmedWrite';
import { startAgain, useSettle } from '@/core/writes/useSettle';
import { useChange, useMake } from '@/core/writes/useWrite';
import {
  toCreateCustomerInput,
  toCustomerForm,
  toUpdateCustomerInput,
  type CustomerForm,
} from '@/customers/customerForm';
import { findDeleted, findUpdated } from '@/customers/findSaved';
import { newCustomer } from '@/customers/newCustomer';
import type { Customer } from '@/customers/useCustomer';
import { randomUUID } from '@/device/randomUUID';

const useCreateNewCustomer = (form: FormDraft, success: string) =>
  useMake(newCustomer, {
    form,
    success,
    failure: (error) =>
      isUnanswered(error)
        ? "No answer. Save again: the contact won't be made twice"
        : 'Failed create new contact',
    event: ({ createCustomer }) => ['Customer created', describe(createCustomer!)],
  });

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

/**
 * Saves a form: as a new customer, or with an id as a change of that one, on top of what is stored by then. An
 * empty text keeps quiet about a new one.
 */
export function useSaveCustomer(draft: FormDraft<CustomerForm>, created = 'Contact created') {
  const client = useDataClient();
  const settle = useSettle();
  const [create] = useCreateNewCustomer(draft, created);
  const [change] = useChange(UpdateCustomerDocument, {
    form: draft,
    success: 'Contact updated',
    failure: 'Failed to update contact',
    findMade: findUpdated,
  });
  async function make() {
    const answer = await create({ input: toCreateCustomerInput(draft.value) });
    return answer?.createCustomer ?? undefined;
  }
  async function update(id: string) {
    let stored: Customer;
    async function load() {
      const data = await fetchNow(client, TradespersonCustomerDocument, { id });
      if (!data?.tradesperson?.customer) throw startAgain(draft, 'contact', id);
      stored = data.tradesperson.customer;
      return toCustomerForm(stored);
    }
    const answer = await change(id, async () => {
      const form = await settle(draft, load, 'Failed to update contact');
      return form && { input: toUpdateCustomerInput(form, stored) };
    });
    return answer && { id };
  }
  return (id?: string) => {
    if (!id) leaveTried(draft);
    return makeOrChange<{ id: string }>(draft, make, update, id, newCustomer.isSameForm);
  };
}

/**
 * A new contact without an answer, typed over by another, may never have arrived: they stay among what is
 * unfinished until they are found.
 */
function leaveTried(draft: FormDraft<CustomerForm>) {
  const { tried, ...state } = draft.getState();
  const sent = tried?.at(-1);
  const isFound = unanswered.find().every(({ form }) => form?.id !== state.id);
  if (!sent || isFound || newCustomer.isSameForm?.(state.values, sent)) return;
  draft.update({ id: randomUUID(), tried: undefined });
  newDraft(state).update({ ...state, values: sent, tried });
}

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
