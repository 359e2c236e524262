import { SetProfileDocument } from '@/api/generated/SetProfile';
import type { ProfileInput } from '@/api/types';
import { trackEvent } from '@/core/services/analytics';
import { useWrite } from '@/core/writes/useWrite';

const messages = {
  payment_details: {
    success: 'Payment details saved',
    failure: 'Could not save payment details',
  },
  tax_details: { success: 'Tax details saved', failure: 'Could not save tax details' },
  company_logo: { success: 'Company Logo saved', failure: 'Could not save Company Logo' },
  signature: { success: 'Signature saved', failure: 'Could not save Signature' },
};

type Information = keyof typeof messages;

export const trackCaptured = (information: Information, details?: object) =>
  trackEvent('Business information captured', { information_type: information, ...details });

/**
 * Saves a part of the engineer's profile; the gateway keeps the rest. The cache carries the answer to
 * whatever reads the profile: a new invoice's VAT, say.
 */
export function useSaveProfile(
  information: Information,
  onSaved: (updates: ProfileInput) => void = () => trackCaptured(information),
) {
  const [write] = useWrite(SetProfileDocument, {
    ...messages[information],
    onDone: (_, { updates }) => onSaved(updates),
  });
  return (updates: ProfileInput) => write({ updates });
}
