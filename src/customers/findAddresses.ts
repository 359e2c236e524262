import { env } from '@/core/env';
import { fetchInTime } from '@/device/fetchInTime';

/** An address, or a group of addresses such as a street, which a next search looks into. */
export type LookupItem = {
  /** "ADD" for an address. */
  type: string;
  id: string;
  summaryline: string;
  locationsummary: string;
  count: number;
};

type Search = { text: string; categoryId?: string; userId?: string };

/** Asks the address lookup for what starts like the text. A refusal means that nothing was found. */
export async function findAddresses(
  { text, categoryId = '', userId = 'zervioApp' }: Search,
  signal: AbortSignal,
): Promise<LookupItem[]> {
  const asked = {
    identifier: userId,
    query: text,
    pathfilter: categoryId,
    country: 'UK',
    apikey: env.POSTCODER_API_KEY ?? '',
  };
  const parameters = Object.entries(asked).map(
    ([key, value]) => `${key}=${encodeURIComponent(value)}`,
  );
  const address = `${env.POSTCODER_URI}/pcw/autocomplete/find?${parameters.join('&')}`;
  const answer = await fetchInTime(address, { signal });
  if (!answer.ok) return [];
  const found: unknown = await answer.json();
  if (!Array.isArray(found)) throw new Error('The address lookup answered without a list');
  return found;
}
