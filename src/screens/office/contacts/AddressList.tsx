import { useState } from 'react';
import { AddressSection } from '@/customers/AddressSection';
import { TravelSheet } from '@/customers/TravelSheet';
import type { CustomerAddress } from '@/customers/useCustomer';
import { Stack } from '@/ui/kit/Stack';
import { DetailRow } from './DetailRow';

/** A customer's addresses, each with the way there. */
export function AddressList({ addresses }: { addresses: CustomerAddress[] }) {
  const [place, setPlace] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Stack dividers>
        {addresses.map(({ id, address }, index) => (
          <DetailRow
            key={id}
            testID="address-card"
            label={`Address ${index + 1}`}
            actions={[
              {
                icon: 'navigate',
                label: `Directions to address ${index + 1}`,
                testID: 'navigate-action',
                onPress() {
                  const { line1, line2, postcode, town } = address;
                  setPlace([line1, line2, postcode, town].join(' '));
                  setIsOpen(true);
                },
              },
            ]}
          >
            <AddressSection address={address} color="black" />
          </DetailRow>
        ))}
      </Stack>
      <TravelSheet
        place={place}
        label="Travel to the address"
        isVisible={isOpen}
        dismiss={() => setIsOpen(false)}
      />
    </>
  );
}
