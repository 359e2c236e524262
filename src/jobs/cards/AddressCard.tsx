/*
 * Passes a given address on to the address section; null or undefined becomes one dark line of
 * text.
 */
import type { AddressText } from '@/customers/addresses';
import { AddressSection } from '@/customers/AddressSection';
import { P } from '@/ui/kit/P';

/** Where a job is. */
export function AddressCard({ address }: { address?: AddressText | null }) {
  return address ? <AddressSection address={address} /> : <P color="dark">No address provided</P>;
}
