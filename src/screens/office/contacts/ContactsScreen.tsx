import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import type { ContactListEntry } from '@/customers/listedContacts';
import { EmptyStateCard } from '@/ui/connected/EmptyStateCard';
import { CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { AddNewContactCard, CustomersFrame } from './CustomersFrame';
import { NoContactsToDisplayIcon } from './NoContactsToDisplayIcon';

export function ContactsScreen() {
  const { push } = useNavigation();
  const open = useCallback(
    ({ customerId }: ContactListEntry) => push('ContactDetails', { customerId }),
    [push],
  );
  const addCard = <AddNewContactCard onPress={() => push('AddNewContact')} />;
  return (
    <CustomersFrame
      testID="contacts-screen"
      title="Contacts"
      onPress={open}
      addCard={addCard}
      whenNobody={<EmptyStateCard />}
      whenNotFound={<ContactsEmptyView />}
      waiting={
        <>
          <View style={styles.search} />
          {addCard}
          <Spinner fill />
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

const styles = StyleSheet.create({
  // The search's place: the card below it must not move under a thumb.
  search: { height: 44 + theme.tokens.space[3] },
});
