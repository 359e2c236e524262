import { useState } from 'react';
import { SetProfileDocument } from '@/api/generated/SetProfile';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { findSavedProfile } from '@/core/session/profile';
import { useWrite } from '@/core/writes/useWrite';

type Options = {
  field: 'maxTravelTime' | 'maxJobsPerSlot';
  /** Shown while the profile has none. */
  fallback: number;
  /** A stored 0 is none, too. */
  isZeroNone?: boolean;
  /** The toast when a save fails. */
  failure: string;
};

/** One number of the profile. Shown is what was picked here, else what is stored, else the fallback. */
export function useProfileNumber({ field, fallback, isZeroNone, failure }: Options) {
  const profile = useTradespersonDetails();
  const [picked, pick] = useState<number>();
  const [write, isSaving] = useWrite(SetProfileDocument, {
    failure,
    findMade: findSavedProfile,
  });

  const known = profile.data?.tradesperson?.[field];
  const stored = isZeroNone && known === 0 ? undefined : known;
  const value = picked ?? stored ?? fallback;

  /** Resolves to whether the engineer can go on; there may be nothing to save. */
  const save = async (number: number | undefined) =>
    number === undefined || Boolean(await write({ updates: { [field]: number } }));

  return {
    profile,
    value,
    pick,
    isSaving,
    savePicked: () => save(picked),
    /** Also what nobody has touched; nothing before it is known what is stored. */
    saveShown: () => save(profile.data && value),
  };
}
