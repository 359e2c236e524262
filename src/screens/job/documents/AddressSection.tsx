import { getAddressString, type AddressText } from '@/customers/addresses';
import { P, Stack, Strong } from '@/ui/kit';

type AddressSectionProps = {
  address: AddressText;
  /** Town and postcode in bold. */
  useStrong?: boolean;
};

/** An address, line by line. */
export function AddressSection({ address, useStrong = true }: AddressSectionProps) {
  const place = getAddressString(address);
  return (
    <Stack>
      {address.line1 && <P color="dark">{address.line1}</P>}
      {address.line2 && <P color="dark">{address.line2}</P>}
      {place !== '' && <P>{useStrong ? <Strong>{place}</Strong> : place}</P>}
    </Stack>
  );
}
