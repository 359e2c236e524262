import { StyleSheet, View } from 'react-native';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { theme } from '@/ui/theme';

const sections = ['Today', 'This Week', 'This Month'] as const;
export type Section = (typeof sections)[number];

type Props = { selected: Section; onSelect(section: Section): void };

/** Chooses the days that the work summary counts. */
export const SectionSwitch = ({ selected, onSelect }: Props) => (
  <View role="radiogroup" aria-label="Period" style={styles.bar}>
    {sections.map((section) => {
      const isSelected = section === selected;
      return (
        <PressableOpacity
          key={section}
          role="radio"
          aria-checked={isSelected}
          onPress={() => onSelect(section)}
          style={[styles.button, isSelected && styles.selected]}
        >
          <P size={1} weight="600" align="center" color={isSelected ? 'action' : 'dark'}>
            {section}
          </P>
        </PressableOpacity>
      );
    })}
  </View>
);

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    padding: space[1],
    borderRadius: borderRadius.large,
    backgroundColor: colors.background.light,
  },
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    // Runs along the bar's own corner.
    borderRadius: borderRadius.large - space[1],
  },
  selected: { backgroundColor: colors.background.white },
});
