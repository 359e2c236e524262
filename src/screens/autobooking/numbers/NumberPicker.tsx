import { StyleSheet, View } from 'react-native';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { FailureGuard, QueryContent } from '@/ui/frame/QueryContent';
import { Picker } from '@/ui/kit/Picker';
import { theme } from '@/ui/theme';
import type { useProfileNumber } from './useProfileNumber';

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
