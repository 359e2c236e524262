import { FlatList, StyleSheet, View } from 'react-native';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { KeyboardScrollView } from '@/ui/frame/keyboard';
import { PageSheet } from '@/ui/frame/PageSheet';
import { DividerComponent } from '@/ui/kit/dividers';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Input } from '@/ui/kit/Input';
import { P, Strong } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Spinner } from '@/ui/kit/Spinner';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import { formatAddressFromPostcoder, roundAddressCount } from './addresses';
import type { LookupItem } from './findAddresses';
import { useSearchAddress } from './useSearchAddress';

type FoundAddress = ReturnType<typeof formatAddressFromPostcoder>;

type Props = {
  closeModal(): void;
  setAddress(address: FoundAddress): void;
  /** The picked address is being saved. */
  isBusy?: boolean;
};

/** Finds an address by its first letters or its postcode. Open for as long as it is drawn. */
export function AddressLookupModal({ closeModal, setAddress, isBusy = false }: Props) {
  // Here, so that a failed save brings the found addresses back.
  const search = useSearchAddress();
  return (
    <PageSheet
      testID="address-lookup-modal"
      title="Autocomplete Address"
      onClose={isBusy ? undefined : closeModal}
      background="white"
      body="fixed"
    >
      {isBusy ? <Spinner fill /> : <AddressSearch search={search} onPick={setAddress} />}
    </PageSheet>
  );
}

type SearchProps = {
  search: ReturnType<typeof useSearchAddress>;
  onPick(address: FoundAddress): void;
};

/** What is typed, and below it the addresses and groups of addresses that it finds. */
function AddressSearch({ search, onPick }: SearchProps) {
  const { query, category, results, loading, error } = search;
  const pick = (item: LookupItem) => {
    if (item.type === 'ADD') onPick(formatAddressFromPostcoder(item));
    else search.choose({ id: item.id, name: item.summaryline.split(',')[0] });
  };

  return (
    <>
      <Input
        label="autocomplete address"
        testID="address-lookup-modal-input"
        placeholder="start typing the address or postcode"
        value={query}
        onValueChange={search.type}
        loading={loading}
        autoCorrect={false}
        autoFocus
      />
      <DividerComponent color="selected" />
      {category && (
        <View style={styles.category}>
          <View style={styles.categoryName}>
            <Heading3 numberOfLines={1}>{category.name}</Heading3>
          </View>
          <Touchable aria-label="Search everywhere" onPress={() => search.choose()}>
            <Icon name="cross" color="action" />
          </Touchable>
        </View>
      )}
      <ErrorGuard query={{ error, refetch: search.retry }} message="Failed to search for addresses">
        <FlatList
          data={results}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <Result item={item} onPress={pick} />}
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={(list) => <KeyboardScrollView {...list} />}
        />
      </ErrorGuard>
    </>
  );
}

function Result({ item, onPress }: { item: LookupItem; onPress(item: LookupItem): void }) {
  const isAddress = item.type === 'ADD';
  const [name, place] = item.summaryline.split(',');
  return (
    <PressableOpacity
      testID={isAddress ? 'addressLine' : 'nestedAddress'}
      onPress={() => onPress(item)}
      style={styles.result}
    >
      {isAddress ? (
        <P>
          <Strong>{item.summaryline}</Strong> {item.locationsummary}
        </P>
      ) : (
        <P>
          <Strong>{name}</Strong>
          {place} <Strong>({roundAddressCount(item.count)} Addresses)</Strong>
        </P>
      )}
    </PressableOpacity>
  );
}

const { space, colors } = theme.tokens;
const line = { borderBottomWidth: 1, borderColor: colors.border.grey };
const styles = StyleSheet.create({
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space[2],
    paddingHorizontal: space[4],
    paddingVertical: space[3],
    ...line,
  },
  categoryName: { flex: 1 },
  result: { minHeight: 48, justifyContent: 'center', padding: space[4], ...line },
});
