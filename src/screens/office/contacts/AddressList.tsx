import { useState } from 'react';
import { waitMs } from '@/core/dates';
import { getAddressString } from '@/customers/addresses';
import type { CustomerAddress } from '@/customers/useCustomer';
import { openMaps } from '@/device/maps';
import { ActionSheet, P, Stack, Strong } from '@/ui/kit';
import { DetailRow } from './DetailRow';

/** An iPhone asks for the maps app on a sheet of its own, which must wait for ours to go. */
const SHEET_GONE_MS = 500;

/** A customer's addresses, each with the way there. */
export function AddressList({ addresses }: { addresses: CustomerAddress[] }) {
  const [place, setPlace] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  async function travel() {
    setIsOpen(false);
    await waitMs(SHEET_GONE_MS);
    await openMaps(place);
  }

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
            <P>{address.line1}</P>
            {!!address.line2 && <P>{address.line2}</P>}
            <P>
              <Strong>{getAddressString(address)}</Strong>
            </P>
          </DetailRow>
        ))}
      </Stack>
      <ActionSheet
        heading={place}
        modalProps={{ isVisible: isOpen }}
        dismiss={() => setIsOpen(false)}
        actions={[{ label: 'Travel to the address', action: travel }]}
      />
    </>
  );
}
