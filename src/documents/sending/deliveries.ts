import type { AttachmentsPdfInput, EmailAttachmentsInput } from '@/api/types';
import { keptDeliveries, type KeptDelivery } from '@/core/session/keptDeliveries';
import { now } from '@/device/clock';

type Email = Pick<EmailAttachmentsInput, 'attachments' | 'contactList'>;

/** What a user has sent, until the gateway has it as sent. */
export function deliveriesOf(owner: string) {
  const change = (edit: (all: KeptDelivery[]) => KeptDelivery[]) =>
    keptDeliveries.change(owner, edit);
  const add = (added: Email & { hasGone?: boolean }) =>
    change((all) => [...all, { ...added, at: now().toISOString() }]);
  return {
    /** Whether somebody may have got one of these files already, by an email without an answer. */
    mayHaveArrived: async ({ attachments, contactList }: Email) =>
      (await keptDeliveries.find(owner)).some(
        (earlier) =>
          earlier.contactList.some((id) => contactList.includes(id)) &&
          earlier.attachments.some((file) => attachments.some(isSame(file))),
      ),
    start: ({ attachments, contactList }: Email) => add({ attachments, contactList }),
    /** The gateway has refused this one; an earlier one of the same stays. */
    refused: ({ attachments }: Email) =>
      change((all) => all.filter((each) => each.attachments !== attachments)),
    gone: (attachments: AttachmentsPdfInput[]) =>
      add({ attachments, contactList: [], hasGone: true }),
    findGone: async () =>
      (await keptDeliveries.find(owner)).flatMap(({ hasGone, attachments }) =>
        hasGone ? attachments : [],
      ),
    /** Whoever sends once more what reads "Sent" means to. */
    marked: (files: AttachmentsPdfInput[]) =>
      change((all) =>
        all
          .map((each) => ({
            ...each,
            attachments: each.attachments.filter((file) => !files.some(isSame(file))),
          }))
          .filter(({ attachments }) => attachments.length > 0),
      ),
  };
}

const isSame = (one: AttachmentsPdfInput) => (other: AttachmentsPdfInput) =>
  one.attachmentId === other.attachmentId;
