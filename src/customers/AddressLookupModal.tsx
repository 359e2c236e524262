import { PageSheet } from '@/ui/frame/PageSheet';
import { Spinner } from '@/ui/kit/Spinner';
import { AddressSearch, type FoundAddress } from './AddressSearch';
import { useSearchAddress } from './useSearchAddress';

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
