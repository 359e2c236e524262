import type { CreateCustomerInput, CustomerQueryFragment } from '@/api/types';

const lines = ['line1', 'line2', 'town', 'postcode'] as const;

/** Whether the customer is now as it was sent. What wasn't sent may be anything. */
export function isSaved(
  { notes, contact, customerAddresses }: CustomerQueryFragment,
  sent: Partial<CreateCustomerInput>,
) {
  const texts = { ...contact, notes };
  return (
    (['fullName', 'companyName', 'emailAddress', 'notes'] as const).every(
      (field) => sent[field] === undefined || isSameText(sent[field], texts[field]),
    ) &&
    hasAll(sent.phoneNumbers, contact.phoneNumberList, (typed, known) =>
      isSameNumber(typed.phoneNumber, known.phoneNumber),
    ) &&
    hasAll(
      sent.addresses,
      customerAddresses.map(({ address }) => address),
      (typed, known) => lines.every((line) => isSameText(typed[line], known[line])),
    )
  );
}

/** As many as were sent, and each of them: one taken away by the engineer must be gone. */
const hasAll = <Sent extends { id?: string | null }, Known extends { id: string }>(
  sent: Sent[] | null | undefined,
  known: Known[],
  isSame: (typed: Sent, known: Known) => boolean,
) =>
  !sent ||
  (sent.length === known.length &&
    sent.every((typed) =>
      known.some((each) => (!typed.id || typed.id === each.id) && isSame(typed, each)),
    ));

const isSameText = (one?: string | null, other?: string | null) => (one ?? '') === (other ?? '');

/** The gateway keeps 07… as +447…. */
const isSameNumber = (one: string, other: string) => lastDigits(one) === lastDigits(other);
const lastDigits = (phoneNumber: string) => phoneNumber.replace(/\D/g, '').slice(-9);
