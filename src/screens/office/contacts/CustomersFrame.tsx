import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ContactList } from '@/customers/ContactList';
import type { ContactListEntry } from '@/customers/listedContacts';
import { Screen } from '@/ui/frame/Screen';
import { SearchBar } from '@/ui/kit/SearchBar';
import { Spinner } from '@/ui/kit/Spinner';
import { useSearchContacts } from './useSearchContacts';

type ListProps = ComponentProps<typeof ContactList<ContactListEntry>>;

type Props = Omit<ListProps, 'contacts' | 'empty'> & {
  title: string;
  /** "Add New Contact", above the list. */
  addCard: ReactNode;
  /** Before there is any customer. */
  whenNobody: ReactNode;
  /** When a search finds nobody. */
  whenNotFound: ListProps['empty'];
  waiting?: ReactNode;
  /** A spinner lies over the list: a pick is being carried out. */
  busy?: boolean;
  testID: string;
};

/** The engineer's customers with a search: to open one, or to pick one. */
export function CustomersFrame({
  title,
  addCard,
  whenNobody,
  whenNotFound,
  waiting,
  busy,
  testID,
  ...list
}: Props) {
  const { contactsQuery, filteredContacts, setFilterString } = useSearchContacts();
  const { markedCustomerId } = list;
  // The list from before a customer was added would look as if they had got lost.
  const awaitsMarked =
    markedCustomerId !== undefined &&
    contactsQuery.loading &&
    !contactsQuery.data?.some(({ customerId }) => customerId === markedCustomerId);
  const { push } = useNavigation();
  const canImport = useFlag('importContacts');

  return (
    <Screen
      testID={testID}
      title={title}
      smallTitle={useFlag('smallScreenTitle')}
      back
      actions={[
        {
          title: 'Import',
          icon: 'clipboardContact',
          show: canImport,
          onPress: () => push('ImportContacts'),
        },
      ]}
      body="fixed"
      query={contactsQuery}
      failure="Failed to load your contacts"
      waiting={waiting}
    >
      {(contacts) => (
        <>
          {contacts.length === 0 ? (
            <ScrollView>{whenNobody}</ScrollView>
          ) : (
            <>
              <SearchBar filterItems={setFilterString} />
              {addCard}
              <ContactList {...list} contacts={filteredContacts} empty={whenNotFound} />
            </>
          )}
          {(busy || awaitsMarked) && (
            <View style={StyleSheet.absoluteFill}>
              <Spinner fill />
            </View>
          )}
        </>
      )}
    </Screen>
  );
}
