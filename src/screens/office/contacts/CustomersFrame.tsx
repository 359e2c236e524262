import { useMemo, useState, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTradespersonCustomers } from '@/api/generated/TradespersonCustomers';
import { useParseQuery } from '@/api/queryResults';
import type { TradespersonCustomers } from '@/api/types';
import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ContactList } from '@/customers/ContactList';
import {
  createModifiedContactsArray,
  filterContacts,
  type ContactListEntry,
} from '@/customers/listedContacts';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { SearchBar } from '@/ui/kit/SearchBar';
import { Spinner } from '@/ui/kit/Spinner';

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

export const AddNewContactCard = ({ onPress }: { onPress(): void }) => (
  <ActionCard
    testID="add-new-contact-button"
    label="Add New Contact"
    icon="plus"
    onPress={onPress}
  />
);

const toContacts = ({ tradesperson }: TradespersonCustomers) =>
  createModifiedContactsArray(tradesperson?.customers ?? []);

/** The engineer's customers: those known at once, fresh ones a moment later. */
function useSearchContacts() {
  const customers = useTradespersonCustomers({ fetchPolicy: 'cache-and-network' });
  const contactsQuery = useParseQuery(customers, toContacts);
  const [search, setFilterString] = useState('');
  const allContacts = contactsQuery.data;
  const filteredContacts = useMemo(
    () => filterContacts(allContacts ?? [], search),
    [allContacts, search],
  );
  return { contactsQuery, filteredContacts, setFilterString };
}
