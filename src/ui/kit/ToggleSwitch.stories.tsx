import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Story, type StorySet } from '@/ui/catalogue';
import { theme } from '@/ui/theme';
import { Inline } from './Inline';
import { P } from './P';
import { ToggleSwitch } from './ToggleSwitch';

const TEXT = 'Lorem ipsum dolor sit amet';

export default {
  Standard: () => (
    <Story title="Action">
      <Inline spreadItems align="center" spaceBetween={2} style={styles.row}>
        <P weight="600" style={styles.text}>
          {TEXT}
        </P>
        <ActiveToggleSwitch />
      </Inline>
    </Story>
  ),
} satisfies StorySet;

function ActiveToggleSwitch() {
  const [isOn, setIsOn] = useState(false);
  return <ToggleSwitch label={TEXT} isSwitchedOn={isOn} onPress={setIsOn} />;
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: space[theme.input.padding],
    paddingVertical: space[2],
    backgroundColor: colors.background[theme.input.backgroundColor],
  },
  text: { flexShrink: 1 },
});
