import { useCallback } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import type { ContactListEntry } from '@/customers/listedContacts';
import { EmptyStateCard } from '@/ui/connected';
import { CenteredScreenView, Spinner } from '@/ui/frame';
import { CTAButton, Heading3, Stack } from '@/ui/kit';
import { AddNewContactCard } from './AddNewContactCard';
import { CustomersFrame } from './CustomersFrame';
import { NoContactsToDisplayIcon } from './NoContactsToDisplayIcon';

export function ContactsScreen() {
  const { push } = useNavigation();
  const open = useCallback(
    ({ customerId }: ContactListEntry) => push('ContactDetails', { customerId }),
    [push],
  );
  return (
    <CustomersFrame
      testID="contacts-screen"
      title="Contacts"
      onPress={open}
      addCard={<AddNewContactCard />}
      whenNobody={<EmptyStateCard />}
      whenNotFound={<ContactsEmptyView />}
      waiting={
        <>
          <AddNewContactCard />
          <Spinner />
        </>
      }
    />
  );
}

function ContactsEmptyView() {
  const { navigate } = useNavigation();
  return (
    <CenteredScreenView>
      <Stack spaceBetween={4}>
        <NoContactsToDisplayIcon />
        <Heading3 align="center">No results found</Heading3>
        <CTAButton onPress={() => navigate('ImportContacts')}>Import Contacts</CTAButton>
        <CTAButton variant="secondary" onPress={() => navigate('AddNewContact')}>
          Add New Contact
        </CTAButton>
      </Stack>
    </CenteredScreenView>
  );
}
