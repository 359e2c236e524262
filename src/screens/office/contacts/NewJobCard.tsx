import { useState } from 'react';
import { useNavigation } from '@/core/navigation/useNavigation';
import { AddressModal } from '@/customers/AddressModal';
import type { Customer } from '@/customers/useCustomer';
import { ActionCard } from '@/ui/kit/ActionCard';

/** Starts a job for the customer. With several addresses it asks first which one. */
export function NewJobCard({ customer }: { customer?: Customer | null }) {
  const { navigate } = useNavigation();
  const [isPicking, setIsPicking] = useState(false);
  const customerId = customer?.id;
  const hasChoice = Boolean(customer && customer.customerAddresses.length > 1);

  return (
    <>
      <ActionCard
        label="Add New Job"
        icon="plus"
        onPress={() => (hasChoice ? setIsPicking(true) : navigate('AddNewJob', { customerId }))}
      />
      <AddressModal
        customerId={customerId}
        isModalVisible={isPicking}
        setIsModalVisible={setIsPicking}
        onAddressPress={({ address }) =>
          navigate('AddNewJob', { customerId, addressId: address.id })
        }
      />
    </>
  );
}
