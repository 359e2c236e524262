import { Suspense, useMemo, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { P, PressableOpacity } from '@/ui/kit';
import { theme } from '@/ui/theme';
import { createErrorBoundary } from '../errors/createErrorBoundary';
import { ErrorMessage } from '../errors/ErrorMessage';
import { Spinner } from '../frame/Spinner';
import { Toaster } from '../Toaster';
import { readPlace, writePlace, type Place } from './address';
import { OpenSet } from './OpenSet';
import type { StorySets } from './storySet';

/** Browses the story sets: a list of them, or one that is open. */
export function Catalogue({ sets }: { sets: StorySets }) {
  const [place, setPlace] = useState(readPlace);
  const go = (next: Place) => {
    writePlace(next);
    setPlace(next);
  };
  const { set, story } = place;
  const loading = useMemo(() => (set === undefined ? undefined : sets[set]?.()), [sets, set]);
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.catalogue}>
        {set !== undefined && loading ? (
          <Boundary key={set} instructions="The console says why this set did not load.">
            <Suspense fallback={<Spinner />}>
              <OpenSet name={set} loading={loading} story={story} go={go} />
            </Suspense>
          </Boundary>
        ) : (
          <ScrollView role="main">
            {Object.keys(sets).map((name) => (
              <PressableOpacity key={name} onPress={() => go({ set: name })} style={styles.row}>
                <P>{name}</P>
              </PressableOpacity>
            ))}
          </ScrollView>
        )}
      </SafeAreaView>
      <Toaster />
    </SafeAreaProvider>
  );
}

const Boundary = createErrorBoundary({ name: 'StorySetBoundary', ErrorView: ErrorMessage });

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  catalogue: { flex: 1, backgroundColor: colors.background.grey },
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: space[4],
    borderBottomWidth: 1,
    borderColor: colors.border.grey,
    backgroundColor: colors.background.white,
  },
});
