import { useRef } from 'react';
import { SetProfileDocument } from '@/api/generated/SetProfile';
import type { ProfileInput, SetProfileVariables } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import type { SentForm } from '@/core/drafts/unanswered';
import { useDraft } from '@/core/drafts/useDraft';
import { trackEvent } from '@/core/services/analytics';
import { fetchProfile, findSavedProfile, type Profile } from '@/core/session/profile';
import { useSettle } from '@/core/writes/useSettle';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useChange, useWrite } from '@/core/writes/useWrite';
import type { ImageFile } from '@/device/images';
import { uploadImage, type UploadKind } from '@/report/uploads/uploadImage';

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

type Saved = (updates: ProfileInput) => void;

/** What follows a save, whatever sends it. */
const toOptions = (
  information: Information,
  onSaved: Saved = () => trackCaptured(information),
  form?: SentForm,
) => ({
  form,
  ...messages[information],
  findMade: findSavedProfile,
  onDone: (_: unknown, { updates }: SetProfileVariables) => onSaved(updates),
});

/**
 * Saves a part of the engineer's profile; the gateway keeps the rest. The cache carries the answer to
 * whatever reads the profile: a new invoice's VAT, say.
 */
export function useSaveProfile(information: Information, onSaved?: Saved) {
  const [write] = useWrite(SetProfileDocument, toOptions(information, onSaved));
  return (updates: ProfileInput) => write({ updates });
}

/** The draft of a part of the profile, and what saves it on top of what is stored by then. */
export function useProfileForm<Fields extends ProfileInput & object>(
  information: Information,
  { profile, toFields }: { profile: Profile; toFields(profile: Profile): Fields },
  onSaved?: Saved,
) {
  const client = useDataClient();
  const settle = useSettle();
  const name = `profile/${information}`;
  const draft = useDraft(name, () => toFields(profile));
  const [change] = useChange(SetProfileDocument, toOptions(information, onSaved, draft));

  const load = async () => toFields(await fetchProfile(client));
  const save = () =>
    change(name, async () => {
      const updates = await settle(draft, load, messages[information].failure);
      return updates && { updates };
    });
  return [draft, save] as const;
}

/** Uploads a picture and gives its address, or nothing after a failure. What has arrived isn't sent twice. */
export function useStorePicture(kind: UploadKind, failure: string) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const stored = useRef<{ picture: ImageFile; address: string }>(undefined);

  return async function store(picture: ImageFile) {
    try {
      if (stored.current?.picture !== picture)
        stored.current = { picture, address: await uploadImage(client, kind, picture) };
      return stored.current.address;
    } catch (error) {
      tellFailure(error, failure);
      return undefined;
    }
  };
}
