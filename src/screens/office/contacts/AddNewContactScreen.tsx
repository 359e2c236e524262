import { useState } from 'react';
import { trackEvent } from '@/core/services/analytics';
import { useGoBackConfirmation } from '@/core/navigation/useGoBackConfirmation';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePreviousScreen } from '@/core/navigation/usePreviousScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useEffectOnce } from '@/core/react/useEffectOnce';
import { emptyCustomerForm, isAnythingFilled, type CustomerForm } from '@/customers/customerForm';
import { toCreateCustomerInput } from '@/customers/customerInput';
import { CustomerEditor } from './CustomerEditor';
import { useCreateNewCustomer } from './useCustomerWrites';

export function AddNewContactScreen() {
  const params = useRouteParams('AddNewContact');
  const { navigate, replace, rawNavigation } = useNavigation();
  const [form, setForm] = useState(emptyCustomerForm);
  const [createCustomer, busy] = useCreateNewCustomer(
    ({ id }) => {
      if (!rawNavigation.isFocused()) return;
      // A new picker, without the search of the one before: it shows the customer who was just added.
      if (params.isLinking) replace('SelectContact', { ...params, customerId: id });
      else navigate('ContactDetails', { customerId: id });
    },
    params.isLinking ? undefined : 'Contact created',
  );

  const previousScreen = usePreviousScreen();
  useEffectOnce(() =>
    trackEvent('Add New Contact Started', { selected_screen_name: previousScreen }),
  );
  useGoBackConfirmation(() => {
    const wouldLose = isAnythingFilled(form);
    if (wouldLose) trackEvent('add_new_contact_cancelled', describe(form));
    return wouldLose;
  });

  return (
    <CustomerEditor
      title="Add new contact"
      testID="add-new-contact-screen"
      scrollTestID="new-contact-view"
      saveTestID="add-new-contact-save-button"
      form={form}
      onChange={setForm}
      onSave={() => createCustomer({ input: toCreateCustomerInput(form) })}
      busy={busy}
    />
  );
}

const describe = ({ contact, addresses }: CustomerForm) => ({
  screen_name: 'add_new_contact_screen',
  name_completed: Boolean(contact.fullName),
  vat_completed: false,
  email_completed: Boolean(contact.emailAddress),
  landline_completed: Boolean(contact.landline?.phoneNumber),
  number_of_addresses_completed: addresses.filter((each) => Object.values(each).some(Boolean))
    .length,
});
