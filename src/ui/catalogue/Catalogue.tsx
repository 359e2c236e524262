import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { theme } from '@/ui/theme';
import { ErrorMessage } from '../errors/ErrorMessage';
import { P } from '../kit/P';
import { PressableOpacity } from '../kit/PressableOpacity';
import { OwnToaster } from '../Toaster';
import { readPlace, writePlace, type Place } from './address';
import { OpenSet } from './OpenSet';
import type { StorySet, StorySets } from './story';
import { StoryData } from './StoryData';

type Open = Place & { stories?: StorySet };

/** Browses the story sets: a list of them, or one that is open. */
export function Catalogue({ sets }: { sets: StorySets }) {
  const [{ set, story, stories }, setOpen] = useState<Open>({});
  useEffect(() => void open(readPlace(), sets).then(setOpen), [sets]);

  const go = async (place: Place) => {
    writePlace(place);
    setOpen(await open(place, sets));
  };
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.catalogue}>
        {set !== undefined && stories ? (
          <StoryData sample={{}}>
            <OpenSet name={set} stories={stories} story={story} go={go} />
          </StoryData>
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
      <OwnToaster isInView />
    </SafeAreaProvider>
  );
}

async function open(place: Place, sets: StorySets): Promise<Open> {
  try {
    const loaded = place.set === undefined ? undefined : await sets[place.set]?.();
    return { ...place, stories: loaded?.default };
  } catch (error) {
    console.error(error);
    const Failed = () => <ErrorMessage instructions="The console says why." />;
    return { ...place, stories: { 'Did not load': Failed } };
  }
}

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
