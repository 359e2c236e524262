import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SetProfileDocument } from '@/api/generated/SetProfile';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { findSavedProfile } from '@/core/session/profile';
import { useWrite } from '@/core/writes/useWrite';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { FailureGuard, QueryContent } from '@/ui/frame/QueryContent';
import { Picker } from '@/ui/kit/Picker';
import { theme } from '@/ui/theme';

type Props = {
  number: ReturnType<typeof useProfileNumber>;
  choices: readonly number[];
  /** Follows each number. */
  unit?: string;
  label: string;
};

/** The platform's picker for one number of the profile, as soon as it is known what is stored. */
export function NumberPicker({ number, choices, unit, label }: Props) {
  const { profile, value, pick, isSaving } = number;
  // The office may have stored another number: the picker must not show it as the first of the list.
  const offered = choices.includes(value) ? choices : [value, ...choices];
  const query = { query: profile, failure: 'Failed to load your settings' };
  return (
    <FailureGuard {...query}>
      <QueryContent {...query}>
        {() => (
          <View style={styles.card}>
            {/* Another choice now would be left behind. */}
            <BusyOverlay busy={isSaving} />
            <Picker
              testID="picker"
              label={label}
              items={offered.map((each) => ({
                value: each,
                label: unit ? `${each} ${unit}` : `${each}`,
                testID: unit && `${each}-${unit}`,
              }))}
              value={value}
              onChange={pick}
            />
          </View>
        )}
      </QueryContent>
    </FailureGuard>
  );
}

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

/** How far the engineer will drive between two jobs, in minutes. */
export const POSSIBLE_TRAVEL_TIMES = [10, 15, 20, 25, 30, 35, 40, 45];

export const JOBS_PER_SLOT = [1, 2, 3, 4, 5, 6];

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    margin: space[4],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
    overflow: 'hidden',
  },
});
