import { useEffect, useMemo, useRef, type ReactElement } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { KeyboardScrollView } from '@/ui/frame/keyboard';
import { CONTACT_HEADING_HEIGHT, ContactItem, type ContactItemProps } from './ContactItem';
import type { ListedContact } from './listedContacts';

type Listed = ListedContact & { id: string; customerId?: string };

type Props<Contact extends Listed> = Pick<ContactItemProps<Contact>, 'onPress' | 'selection'> & {
  contacts: Contact[];
  isSelected?(contact: Contact): boolean;
  /** A customer who was just added: the list goes to them and marks them. */
  markedCustomerId?: string;
  /** Stands in for a list without anybody. */
  empty: ReactElement;
};

/** People under the letters of their last names: customers, or who could become one. */
export function ContactList<Contact extends Listed>({
  contacts,
  onPress,
  selection,
  isSelected,
  markedCustomerId,
  empty,
}: Props<Contact>) {
  const rowHeight = useRowHeight();
  const tops = useMemo(() => toTops(contacts, rowHeight), [contacts, rowHeight]);
  const list = useRef<FlatList<Contact>>(null);

  const markedIndex = markedCustomerId
    ? contacts.findIndex(({ customerId }) => customerId === markedCustomerId)
    : -1;
  useEffect(() => {
    // Two rows above them stay in sight. A list that has just opened doesn't know its middle yet.
    if (markedIndex >= 0) list.current?.scrollToIndex({ index: markedIndex, viewOffset: 144 });
  }, [markedIndex]);

  return (
    <FlatList
      ref={list}
      data={contacts}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ContactItem
          contact={item}
          onPress={onPress}
          height={rowHeight}
          isMarked={markedCustomerId !== undefined && item.customerId === markedCustomerId}
          selection={selection}
          isSelected={isSelected?.(item)}
        />
      )}
      getItemLayout={(_, index) => ({
        index,
        offset: tops[index],
        length: tops[index + 1] - tops[index],
      })}
      initialNumToRender={12}
      ListEmptyComponent={empty}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderScrollComponent={(props) => <KeyboardScrollView {...props} />}
      contentContainerStyle={styles.content}
    />
  );
}

/** Two lines of body text, which grow with the phone's font size. */
function useRowHeight() {
  const { fontScale } = useWindowDimensions();
  return 24 + 48 * Math.min(fontScale, 1.5);
}

/** Where each row begins, and where the last one ends: known heights let a long list jump and scroll. */
function toTops(contacts: ListedContact[], rowHeight: number) {
  const tops = [0];
  for (const { showContactTitleLetter } of contacts) {
    const heading = showContactTitleLetter ? CONTACT_HEADING_HEIGHT : 0;
    tops.push(tops[tops.length - 1] + heading + rowHeight);
  }
  return tops;
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
