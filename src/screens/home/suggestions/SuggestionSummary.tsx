import { ScrollView, StyleSheet, View } from 'react-native';
import { Heading2 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { SuggestionWidget } from './SuggestionWidget';
import { useGetSuggestions } from './useSuggestions';

/** Tips and reminders, side by side. */
export function SuggestionSummary() {
  const suggestions = useGetSuggestions();
  if (suggestions.length === 0) return null;
  return (
    <View>
      <Heading2>Made for you</Heading2>
      <P color="dark">Suggestions and reminders</P>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {suggestions.map((suggestion) => (
          <SuggestionWidget key={suggestion.id} suggestion={suggestion} />
        ))}
      </ScrollView>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  // The cards scroll to the edges of the screen.
  row: { marginTop: space[3], marginHorizontal: -space[4] },
  cards: { columnGap: space[3], paddingHorizontal: space[4] },
});
