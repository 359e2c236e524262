import type { Address } from '@/api/types';
import { validPostcodeRegex } from '@/ui/kit/validation';

export type AddressText = Partial<Pick<Address, 'line1' | 'line2' | 'town' | 'postcode'>>;

const joined = (parts: (string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

/** Town and postcode. */
export const getAddressString = (address?: AddressText | null) =>
  joined([address?.town, address?.postcode], ' ');

export const getTwoLineAddress = (address?: AddressText | null) =>
  joined([address?.line1, address?.line2], ', ');

/** Everything in one line, as a maps app takes it. */
export const getFullAddress = (address?: AddressText | null) =>
  joined([address?.line1, address?.line2, address?.town, address?.postcode], ', ');

/** The address with that id; without an id the first one. */
export function getSelectedAddress<Known extends { id: string }>(
  addresses?: { address: Known }[] | null,
  addressId?: string | null,
): Known | undefined {
  if (!addressId) return addresses?.[0]?.address;
  return addresses?.find(({ address }) => address.id === addressId)?.address;
}

type Selection = { customerId?: string | null; addressId?: string | null };

/**
 * Whom and where a job form shows: what the customer picker sent back, else what the job has.
 * The job's address belongs to its own customer only. Another one picked without an address,
 * such as a customer made on the way, gets no address id, which means their first address.
 */
export function selectForJob(picked: Selection, job: Selection): Selection {
  const customerId = picked.customerId ?? job.customerId;
  const isOwnCustomer = customerId === job.customerId;
  return { customerId, addressId: picked.addressId ?? (isOwnCustomer ? job.addressId : undefined) };
}

type LookupItem = { summaryline: string; locationsummary: string };

/** A result of the address lookup, split into the lines of an address. */
export function formatAddressFromPostcoder({ summaryline, locationsummary }: LookupItem) {
  const postcode = `${summaryline} ${locationsummary}`.match(validPostcodeRegex)?.[0] ?? '';
  const withoutPostcode = (text: string) => (postcode ? text.replace(`, ${postcode}`, '') : text);
  const places = withoutPostcode(locationsummary)
    .split(',')
    .map((place) => place.trim());

  return {
    line1: withoutPostcode(summaryline),
    line2: places[0],
    town: places.at(-2),
    postcode,
  };
}

/** 9 stays 9; 27 becomes "20+". */
export const roundAddressCount = (count: number) =>
  count < 10 ? `${count}` : `${Math.floor(count / 10) * 10}+`;
