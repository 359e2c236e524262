import type { ComponentProps } from 'react';
import { FormModal } from '@/ui/kit/FormModal';
import { AddressOptions } from './AddressOptions';
import type { Customer, CustomerAddress } from './useCustomer';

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
  const pick: ComponentProps<typeof AddressOptions>['onPick'] = (address, customer) => {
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
