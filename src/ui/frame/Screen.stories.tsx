import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { action, useKnob, type StorySet } from '@/ui/catalogue';
import { StoryPhone } from '@/ui/catalogue/StoryPhone';
import { P } from '../kit/P';
import { Screen } from './Screen';
import { ScreenList } from './screenScroll';

const rows = Array.from({ length: 20 }, (_, index) => `Job type ${index + 1}`);
const edit = { title: 'Edit', onPress: action('Edit') };
const Row = ({ row }: { row: string }) => <P style={styles.row}>{row}</P>;

export default {
  Content: () => (
    <StoryPhone>
      <Screen title={useKnob('title', 'Job Durations')} back actions={[edit]}>
        {rows.map((row) => (
          <Row key={row} row={row} />
        ))}
      </Screen>
    </StoryPhone>
  ),
  List: () => (
    <StoryPhone>
      <Screen title="Jobs" back body="list">
        <ScreenList data={rows} renderItem={({ item }) => <Row row={item} />} />
      </Screen>
    </StoryPhone>
  ),
  'Small title': () => (
    <StoryPhone>
      <Screen
        title="Set Up Autobook"
        subTitle="1/3"
        smallTitle
        back
        actions={[{ ...edit, isBusy: true }]}
      >
        <Row row="Content" />
      </Screen>
    </StoryPhone>
  ),
  Loading: () => (
    <StoryPhone>
      <Screen title="Job Durations" back query={waiting} failure={failure} />
    </StoryPhone>
  ),
  Failure: () => (
    <StoryPhone>
      <Screen title="Job Durations" back query={useFailing()} failure={failure}>
        {(types) => types.map((row) => <Row key={row} row={row} />)}
      </Screen>
    </StoryPhone>
  ),
  'Failure over content': () => (
    <StoryPhone>
      <Screen title="Job Durations" back query={useFailing(rows)} failure={failure}>
        {(types) => types.map((row) => <Row key={row} row={row} />)}
      </Screen>
    </StoryPhone>
  ),
} satisfies StorySet;

const failure = 'Failed to load job types';
const waiting = { loading: true, refetch: async () => {} };

/** The first answer fails; the second comes after a second. */
function useFailing(known?: string[]) {
  const [data, setData] = useState(known);
  const [error, setError] = useState<Error | undefined>(() => new Error('offline'));
  const refetch = async () => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    setData(rows);
    setError(undefined);
  };
  return { data, loading: false, error, refetch };
}

const styles = StyleSheet.create({ row: { padding: 16 } });
