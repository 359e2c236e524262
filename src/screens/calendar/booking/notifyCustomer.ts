import { hasContactDetails, type Reachable } from '@/customers/phoneNumbers';
import { ask } from '@/device/ask';

/**
 * Whether the gateway tells the customer of the booking. Nothing when the engineer turned away from
 * the question: then nothing is booked.
 */
export async function askToNotifyCustomer(contact: Reachable | undefined) {
  if (!hasContactDetails(contact)) {
    const answer = await ask(
      'Confirm booking',
      'No email or mobile number available for this customer. Please call them to confirm the booking.',
    );
    return answer < 0 ? undefined : false;
  }
  const answer = await ask(
    'Notify customer?',
    'Would you like to notify your customer of this booking?',
    [{ text: 'No', style: 'destructive' }, { text: 'Yes' }],
  );
  return answer < 0 ? undefined : answer === 1;
}
