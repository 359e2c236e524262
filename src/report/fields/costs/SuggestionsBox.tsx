import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Micro } from '@/ui/kit/Micro';
import { theme } from '@/ui/theme';

type Props = { suggestions: readonly string[]; onSelect(name: string): void };

/** Names to pick instead of typing on. */
export function SuggestionsBox({ suggestions, onSelect }: Props) {
  if (suggestions.length === 0) return null;
  return (
    <View role="group" aria-label="Suggestions" style={styles.box}>
      <Micro color="dark">Suggestions</Micro>
      <View style={styles.names}>
        {suggestions.map((name) => (
          <CTAButton
            key={name}
            small
            width="inline"
            variant="secondary"
            onPress={() => onSelect(name)}
          >
            {name}
          </CTAButton>
        ))}
      </View>
    </View>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  box: {
    marginBottom: space[3],
    padding: space[3],
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.lightest,
  },
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space[2] },
});
