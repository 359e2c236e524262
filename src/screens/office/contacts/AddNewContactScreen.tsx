import { useDraft } from '@/core/drafts/useDraft';
import { useNavigation, useParentScreen, useRouteParams } from '@/core/navigation/useNavigation';
import { useEffectOnce } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { useFoundMade } from '@/core/writes/useFoundMade';
import { emptyCustomerForm, isAnythingFilled, type CustomerForm } from '@/customers/customerForm';
import { CustomerEditor } from './CustomerEditor';
import { useSaveCustomer } from './useCustomerWrites';

export function AddNewContactScreen() {
  const params = useRouteParams('AddNewContact');
  const { navigate, replace } = useNavigation();
  const draft = useDraft('customer/new', emptyCustomerForm, { isNew: true });
  const save = useSaveCustomer(draft, params.isLinking ? '' : undefined);

  const previousScreen = useParentScreen();
  useEffectOnce(() =>
    trackEvent('Add New Contact Started', { selected_screen_name: previousScreen }),
  );

  const goOn = (customerId: string) => {
    // A new picker, without the search of the one before: it shows the customer who was just added.
    if (params.isLinking) replace('SelectContact', { ...params, customerId });
    else navigate('ContactDetails', { customerId });
  };

  useFoundMade(draft, goOn);

  return (
    <CustomerEditor
      title="Add new contact"
      testID="add-new-contact-screen"
      scrollTestID="new-contact-view"
      saveTestID="add-new-contact-save-button"
      draft={{ ...draft, isChanged: () => isAnythingFilled(draft.getState().values) }}
      describe={({ contact }: CustomerForm) => `contact ${contact.fullName ?? ''}`.trim()}
      save={save}
      onSaved={({ id }) => goOn(id)}
      onAsk={() => trackEvent('add_new_contact_cancelled', describe(draft.value))}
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
