import { StyleSheet, View } from 'react-native';
import { action, Story, type StorySet } from '@/ui/catalogue';
import { UpdatePill } from './UpdatePill';

const states = [
  ['Downloading', 'Downloading updates... 46%'],
  ['Installing', 'Preparing updates...'],
  ['Ready', 'Tap to update now', action('Restart')],
  ['For developers', 'Status: DOWNLOADING_PACKAGE... 46%'],
  ['For developers, ready', 'UPDATE_INSTALLED: Tap to update now', action('Restart')],
] as const;

export default {
  Standard: () =>
    states.map(([title, text, onPress]) => (
      <Story key={title} title={title}>
        <View style={styles.header}>
          <UpdatePill text={text} onPress={onPress} />
        </View>
      </Story>
    )),
} satisfies StorySet;

const styles = StyleSheet.create({ header: { alignItems: 'flex-end' } });
