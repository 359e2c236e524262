import type { EmailAttachmentsInput } from '@/api/types';
import { now } from '@/device/clock';
import { errorReporter } from '@/device/errorReporter';
import { storage } from '@/device/storage';
import { differenceInCalendarDays, parseISO } from '../time/dates';

/** Documents that went to customers, or may have, and still read "Unsent". */
export type KeptDelivery = Pick<EmailAttachmentsInput, 'attachments' | 'contactList'> & {
  at: string;
  hasGone?: boolean;
};

const START = 'deliveries/';
const KEPT_DAYS = 31;
const lists = new Map<string, KeptDelivery[]>();

async function read(owner: string): Promise<KeptDelivery[]> {
  try {
    const kept: KeptDelivery[] = JSON.parse((await storage.read(START + owner)) ?? '[]');
    return kept.filter(({ at }) => differenceInCalendarDays(now(), parseISO(at)) <= KEPT_DAYS);
  } catch (error) {
    errorReporter.captureException(error);
    return [];
  }
}

/** By their owner, on the phone, which may end the app before the gateway has answered. */
export const keptDeliveries = {
  async find(owner: string) {
    const kept = lists.get(owner) ?? (await read(owner));
    // Meanwhile another may have read and changed them.
    if (!lists.has(owner)) lists.set(owner, kept);
    return lists.get(owner)!;
  },
  async change(owner: string, edit: (deliveries: KeptDelivery[]) => KeptDelivery[]) {
    await keptDeliveries.find(owner);
    const changed = edit(lists.get(owner)!);
    lists.set(owner, changed);
    await storage
      .write(START + owner, JSON.stringify(changed))
      .catch(errorReporter.captureException);
  },
  drop(owner: string) {
    lists.delete(owner);
    storage.remove(START + owner).catch(errorReporter.captureException);
  },
};
