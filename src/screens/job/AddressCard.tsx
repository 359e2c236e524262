import type { AddressText } from '@/customers/addresses';
import { P } from '@/ui/kit';
import { AddressSection } from './documents/AddressSection';

/** Where a job is. */
export function AddressCard({ address }: { address?: AddressText | null }) {
  return address ? <AddressSection address={address} /> : <P color="dark">No address provided</P>;
}
