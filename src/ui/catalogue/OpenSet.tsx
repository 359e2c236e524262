import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { createErrorBoundary } from '../errors/createErrorBoundary';
import { ErrorMessage } from '../errors/ErrorMessage';
import { Icon } from '../kit/Icon';
import { P, Strong } from '../kit/P';
import { PressableOpacity } from '../kit/PressableOpacity';
import type { Place } from './address';
import { StoryPage } from './page';
import { KnobContext, type KnobValue, type StorySet } from './story';
import { ToolPanel } from './ToolPanel';

type Props = {
  name: string;
  stories: StorySet;
  story?: string;
  go(place: Place): void;
};

/** One set: its stories by name at the top, the chosen one below, its knobs and actions at the foot. */
export function OpenSet({ name, stories, story, go }: Props) {
  const chosen = story && stories[story] ? story : Object.keys(stories)[0]!;
  const Story = stories[chosen]!;
  const [knobs, setKnobs] = useState<Record<string, KnobValue>>({});
  const offer = useCallback((knob: string, initial: KnobValue) => {
    setKnobs((now) => ({ ...now, [knob]: initial }));
    return () =>
      setKnobs((now) => Object.fromEntries(Object.entries(now).filter(([each]) => each !== knob)));
  }, []);

  return (
    <>
      <View style={styles.bar}>
        <PressableOpacity aria-label="All sets" onPress={() => go({})} style={styles.tab}>
          <Icon name="arrowLeft" color="action" />
        </PressableOpacity>
        <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false}>
          {Object.keys(stories).map((each) => (
            <PressableOpacity
              key={each}
              role="tab"
              aria-selected={each === chosen}
              onPress={() => go({ set: name, story: each })}
              style={[styles.tab, each === chosen && styles.chosen]}
            >
              <P color="action">{each === chosen ? <Strong>{each}</Strong> : each}</P>
            </PressableOpacity>
          ))}
        </ScrollView>
      </View>
      <StoryPage key={chosen} set={name} story={chosen}>
        <Boundary instructions="The console says why this story did not draw.">
          <KnobContext value={{ values: knobs, offer }}>
            <Story />
          </KnobContext>
        </Boundary>
      </StoryPage>
      <ToolPanel knobs={knobs} onChange={(knob, value) => setKnobs({ ...knobs, [knob]: value })} />
    </>
  );
}

const Boundary = createErrorBoundary({ name: 'StoryBoundary', ErrorView: ErrorMessage });

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.background.white },
  tab: {
    minWidth: 44,
    height: 44,
    paddingHorizontal: space[2],
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { borderBottomWidth: 2, borderColor: colors.border.selected },
});
