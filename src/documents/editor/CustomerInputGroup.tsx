import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { Routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useSetAnchor } from '@/core/navigation/usePicked';
import { AddressModal } from '@/customers/AddressModal';
import { AddressSection } from '@/customers/AddressSection';
import { useContactCustomer } from '@/ui/connected/useContactCustomer';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { ActionCard } from '@/ui/kit/ActionCard';
import { LargeActionCard } from '@/ui/kit/LargeActionCard';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import type { DocumentForm } from '../description';

type Props = {
  form: DocumentForm;
  onChange(patch: Partial<DocumentForm>): void;
  hasAddresses: boolean;
  /** What the customer picker offers besides the customers. */
  picker: Routes['SelectContact'];
};

const addressFields = [
  {
    field: 'contactAddressId',
    title: 'Customer Address',
    placeholder: 'Tap to add customer address',
    testID: 'customer-address-card',
  },
  {
    field: 'jobAddressId',
    title: 'Job Address',
    placeholder: 'Tap to add job address',
    testID: 'job-address-card',
  },
] as const;

/** Whom a document is for, and which of the customer's addresses it names. */
export function CustomerInputGroup({ form, onChange, hasAddresses, picker }: Props) {
  const { navigate } = useNavigation();
  const setAnchor = useSetAnchor();
  const { params } = useRoute();
  const { customer, customerQuery } = useContactCustomer(form.contactId);
  const [picking, setPicking] = useState<(typeof addressFields)[number]['field']>();

  const pickCustomer = () => {
    setAnchor(['SelectContact', 'AddNewContact', 'ImportContacts'], params);
    navigate('SelectContact', picker);
  };
  const findAddress = (id?: string | null) =>
    customer?.customerAddresses?.find(({ address }) => address.id === id)?.address;

  return (
    <>
      <Stack dividers>
        {customerQuery.error && !customer ? (
          <RetryStrip
            message="Failed to load the customer"
            error={customerQuery.error}
            retry={customerQuery.refetch}
          />
        ) : (
          <ActionCard
            title="Customer"
            label={
              customer?.contact?.fullName ??
              (customerQuery.loading && <P.Skeleton characters={16} />)
            }
            placeholder="Tap to select a customer"
            icon="arrowRight"
            onPress={pickCustomer}
            testID="customer-card"
          />
        )}
        {hasAddresses &&
          customer &&
          addressFields.map(({ field, title, placeholder, testID }) => {
            const address = findAddress(form[field]);
            return (
              <LargeActionCard key={field} testID={testID} onPress={() => setPicking(field)}>
                <SummaryItem label={title}>
                  {address ? (
                    <AddressSection address={address} />
                  ) : (
                    <P color="dark">{placeholder}</P>
                  )}
                </SummaryItem>
              </LargeActionCard>
            );
          })}
      </Stack>
      <AddressModal
        customerId={customer?.id}
        isModalVisible={picking !== undefined}
        setIsModalVisible={() => setPicking(undefined)}
        onAddressPress={({ address }) => picking && onChange({ [picking]: address.id })}
        showAddAddress
      />
    </>
  );
}
