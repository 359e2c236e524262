import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContactOriginalSource } from '@/api/types';
import { useSelection } from '@/core/lists/useSelection';
import { useToggle } from '@/core/react/hooks';
import { ContactList } from '@/customers/ContactList';
import { filterContacts } from '@/customers/listedContacts';
import { CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { BulkActionPanel } from '@/ui/kit/BulkActionPanel';
import { Heading3 } from '@/ui/kit/Heading';
import { Margin } from '@/ui/kit/layout';
import { SearchBar } from '@/ui/kit/SearchBar';
import { Stack } from '@/ui/kit/Stack';
import { NoContactsToDisplayIcon } from '../NoContactsToDisplayIcon';
import type { ImportedContact } from './candidates';
import { ImportContactsLoading } from './ImportContactsLoading';
import { useCreateCustomers } from './useCreateCustomers';

type Props = { originalSource: ContactOriginalSource; contacts: ImportedContact[] };

/** The contacts of a source, to tick those who become customers. */
export function SelectImportedContacts({ originalSource, contacts }: Props) {
  const [search, setSearch] = useState('');
  const shown = useMemo(() => filterContacts(contacts, search), [contacts, search]);
  const listed = useMemo(() => contacts.map(({ id }) => id), [contacts]);
  const { ids, isSelected, toggle, clear } = useSelection(listed);
  const [isAllSelected, flipAllSelected] = useToggle();
  const [save, busy] = useCreateCustomers(originalSource);

  const toggleAll = () => {
    if (isAllSelected) clear();
    // Also those whom the search hides.
    else if (!isSelected(...listed)) toggle(...listed);
    flipAllSelected();
  };
  const importSelected = () => {
    if (ids.length > 0) void save(contacts.filter(({ id }) => isSelected(id)));
  };

  return (
    <ModalScreen
      title="Import Contacts"
      action={{
        title: isAllSelected ? 'Deselect All' : 'Select All',
        onPress: toggleAll,
        show: !busy,
      }}
      body="fixed"
      footer={
        !busy && (
          <BulkActionPanel
            selectedCount={ids.length}
            actions={[{ title: 'Import', onAction: importSelected }]}
          />
        )
      }
    >
      <Margin horizontal={3} bottom={3}>
        <SearchBar filterItems={setSearch} switchColor />
      </Margin>
      <ContactList
        contacts={shown}
        onPress={useCallback(({ id }: ImportedContact) => toggle(id), [toggle])}
        selection="checkbox"
        isSelected={({ id }) => isSelected(id)}
        empty={
          <CenteredScreenView>
            <Stack spaceBetween={4}>
              <NoContactsToDisplayIcon />
              <Heading3 align="center">No results found</Heading3>
            </Stack>
          </CenteredScreenView>
        }
      />
      {busy && (
        <View style={StyleSheet.absoluteFill}>
          <ImportContactsLoading message="Importing your contacts..." />
        </View>
      )}
    </ModalScreen>
  );
}
