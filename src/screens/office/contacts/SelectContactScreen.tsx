import { useCallback, useState } from 'react';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { useUpdatingRef } from '@/core/react/hooks';
import { AddressModal } from '@/customers/AddressModal';
import type { ContactListEntry } from '@/customers/listedContacts';
import { EmptyStateCard } from '@/ui/connected/EmptyStateCard';
import { AddNewContactCard, CustomersFrame } from './CustomersFrame';
import { useContactSelect } from './useContactSelect';

/** The one place where a customer is picked: for a form that waits for them, or for a job. */
export function SelectContactScreen() {
  const params = useRouteParams('SelectContact');
  const { showAddAddress, selectedCustomerId, customerId: markedCustomerId } = params;
  const { push } = useNavigation();
  const [select, busy] = useContactSelect(params);
  const [asked, setAsked] = useState<ContactListEntry>();
  const [isAsking, setIsAsking] = useState(false);

  const press = useUpdatingRef((entry: ContactListEntry) => {
    const addresses = entry.customer.customerAddresses;
    const hasQuestion = showAddAddress || addresses.length > 1;
    if ((params.showAddressModal ?? true) && hasQuestion) {
      setAsked(entry);
      setIsAsking(true);
    } else void select(entry.customer, addresses[0]?.address.id);
  });

  // The new customer goes back to the picker, which opens as it was.
  const add = () => push('AddNewContact', { ...params, isLinking: params.mode !== undefined });
  const addCard = <AddNewContactCard onPress={add} />;
  const emptyCard = <EmptyStateCard secondaryAction={{ onPress: add }} />;
  return (
    <>
      <CustomersFrame
        testID="select-contact-screen"
        title="Select Contact"
        onPress={useCallback((entry) => press.current(entry), [press])}
        selection="tick"
        isSelected={({ customerId }) => customerId === selectedCustomerId}
        markedCustomerId={markedCustomerId}
        busy={busy}
        addCard={addCard}
        whenNobody={
          <>
            {addCard}
            {emptyCard}
          </>
        }
        whenNotFound={emptyCard}
      />
      <AddressModal
        customerId={asked?.customerId}
        showAddAddress={showAddAddress}
        isModalVisible={isAsking}
        setIsModalVisible={setIsAsking}
        onAddressPress={({ address }, customer) => void select(customer, address.id)}
      />
    </>
  );
}
