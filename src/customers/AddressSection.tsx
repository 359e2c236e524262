import type { TextColorKey } from '@/ui/kit/colorStyles';
import { P, Strong } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { getAddressString, type AddressText } from './addresses';

type Props = {
  address: AddressText;
  /** Of the first lines. */
  color?: TextColorKey;
  /** Town and postcode in bold. */
  useStrong?: boolean;
};

/** An address, line by line. */
export function AddressSection({ address, color = 'dark', useStrong = true }: Props) {
  const place = getAddressString(address);
  return (
    <Stack>
      {!!address.line1 && <P color={color}>{address.line1}</P>}
      {!!address.line2 && <P color={color}>{address.line2}</P>}
      {!!place && <P>{useStrong ? <Strong>{place}</Strong> : place}</P>}
    </Stack>
  );
}

/** Where a job is. */
export function AddressCard({ address }: { address?: AddressText | null }) {
  return address ? <AddressSection address={address} /> : <P color="dark">No address provided</P>;
}
