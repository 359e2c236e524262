import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TradespersonCustomerDocument } from '@/api/generated/TradespersonCustomer';
import { UpdateCustomerDocument } from '@/api/generated/UpdateCustomer';
import { useDataClient } from '@/core/data/client';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import { fetchNow } from '@/core/data/refetch';
import { inTime } from '@/core/writes/inTime';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useChange } from '@/core/writes/useWrite';
import { ErrorFallback } from '@/ui/frame/ErrorGuard';
import { FormModal } from '@/ui/kit/FormModal';
import { ModalOption, ModalOptionList } from '@/ui/kit/ModalOption';
import { P } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { AddressLookupModal } from './AddressLookupModal';
import { AddressSection } from './AddressSection';
import { toAddAddressInput, type AddressFormData } from './customerForm';
import { findUpdated, hasAddress } from './findSaved';
import { useCustomer, type Customer, type CustomerAddress } from './useCustomer';

type Props = {
  customerId?: string | null;
  isModalVisible: boolean;
  setIsModalVisible(isVisible: boolean): void;
  /** With the customer as loaded: a job wants their contact's id as well. */
  onAddressPress(address: CustomerAddress, customer: Customer): void;
  /** Offers to add an address, which is saved on the customer. */
  showAddAddress?: boolean;
  /** With false the sheet stays until its owner closes it: while the pick is being saved, say. */
  shouldDismissOnAddressPress?: boolean;
  isLoading?: boolean;
  testID?: string;
};

/** Picks one of a customer's addresses. */
export function AddressModal({
  isModalVisible,
  setIsModalVisible,
  onAddressPress,
  shouldDismissOnAddressPress = true,
  testID = 'address-modal',
  ...options
}: Props) {
  const close = () => setIsModalVisible(false);
  const pick: Props['onAddressPress'] = (address, customer) => {
    onAddressPress(address, customer);
    if (shouldDismissOnAddressPress) close();
  };
  return (
    <FormModal
      header="Contact Addresses"
      isVisible={isModalVisible}
      onDismiss={close}
      dismissOnPress={false}
    >
      <AddressOptions {...options} onPick={pick} testID={testID} />
    </FormModal>
  );
}

type OptionsProps = Pick<Props, 'customerId' | 'showAddAddress' | 'isLoading' | 'testID'> & {
  onPick: Props['onAddressPress'];
};

/** The rows of the address sheet. The lookup opens over them and leaves a new address among them. */
function AddressOptions({
  customerId,
  onPick,
  showAddAddress = false,
  isLoading = false,
  testID,
}: OptionsProps) {
  const { customer, customerQuery } = useCustomer(customerId);
  const [isLookingUp, setIsLookingUp] = useState(false);
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const failure = 'Failed to add address';
  const close = () => setIsLookingUp(false);
  const [change] = useChange(UpdateCustomerDocument, {
    failure,
    findMade: findUpdated,
    onDone: close,
  });
  const [save, isSaving] = useAsyncAction(
    (id: string, address: AddressFormData) =>
      change(id, async () => {
        const data = await inTime(fetchNow(client, TradespersonCustomerDocument, { id }));
        const stored = data?.tradesperson?.customer;
        if (!stored) throw new EmptyAnswerError('The customer is gone');
        // An earlier try may have added it, though its answer got lost.
        if (!hasAddress(stored, address)) return { input: toAddAddressInput(stored, address) };
        close();
        return undefined;
      }),
    { onError: (error) => tellFailure(error, failure) },
  );

  if (isLoading || customerQuery.loading) {
    return (
      <View style={styles.busy}>
        <Spinner />
      </View>
    );
  }
  const addresses = customer?.customerAddresses.filter(({ address }) => address) ?? [];
  return (
    <ErrorFallback
      query={customerQuery}
      fallback={({ refetch }) => (
        <ModalOptionList>
          <ModalOption title="Failed to load contact details." icon="repeat" onPress={refetch} />
        </ModalOptionList>
      )}
    >
      <ModalOptionList testID={testID}>
        {showAddAddress && customer && (
          <ModalOption
            title="Add New Contact Address"
            icon="plus"
            onPress={() => setIsLookingUp(true)}
          />
        )}
        {addresses.length === 0 && (
          <View style={styles.none}>
            <P color="dark">No address found for this customer</P>
          </View>
        )}
        {addresses.map((each) => (
          <ModalOption key={each.id} title="address" onPress={() => onPick(each, customer!)}>
            <AddressSection address={each.address} color="black" />
          </ModalOption>
        ))}
      </ModalOptionList>
      {isLookingUp && customer && (
        <AddressLookupModal
          closeModal={close}
          setAddress={(found) => save(customer.id, found)}
          isBusy={isSaving}
        />
      )}
    </ErrorFallback>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  busy: { marginVertical: space[10] },
  none: { padding: space[4], backgroundColor: colors.background.white },
});
