/*
 * Shows the gateway's suggestions as a row of cards that scrolls sideways, or nothing if none is
 * left. The hook below filters the query's answer and gives each suggestion its own press and
 * dismiss handlers, so the cards only draw and call them. A usual dismissal hides the card through
 * local state and then tells the gateway. The cards share the time of the last dismissal, so a
 * quick second tap is ignored whichever card it hits.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DismissSuggestionDocument } from '@/api/generated/DismissSuggestion';
import { useGetSuggestions as useSuggestionsQuery } from '@/api/generated/GetSuggestions';
import { useFeedback } from '@/core/feedback/useFeedback';
import { trackEvent } from '@/core/services/analytics';
import { useAppVersion } from '@/core/version/appVersion';
import { useWrite } from '@/core/writes/useWrite';
import { now } from '@/device/clock';
import { openWeb } from '@/device/links';
import { messenger } from '@/device/messenger';
import { Card } from '@/ui/kit/Card';
import { toColor } from '@/ui/kit/colorStyles';
import { Heading2 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme, type IconName } from '@/ui/theme';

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

/** One suggestion; the cross lies over the card, so that each can be pressed alone. */
function SuggestionWidget({ suggestion }: { suggestion: ShownSuggestion }) {
  const { text, icon, colour, isDismissable, onPress, onDismiss } = suggestion;
  // On a window 400 wide a card takes 180. The hook renders again when the window changes, so the
  // width follows a rotation.
  const width = 0.45 * useWindowDimensions().width;
  const backgroundColor = toColor(theme.tokens.colors.tagMessage, colour);
  return (
    <View style={{ width }}>
      <Card onPress={onPress} style={[styles.card, { backgroundColor }]}>
        <Icon name={icon as IconName} color="white" />
        <P color="white">{text}</P>
      </Card>
      {isDismissable && (
        <Touchable aria-label={`Dismiss "${text}"`} onPress={onDismiss} style={styles.cross}>
          <Icon name="cross" color="white" />
        </Touchable>
      )}
    </View>
  );
}

const { space } = theme.tokens;
/**
 * Shared by the card and its cross, so that the cross sits in the corner of the card's content.
 */
const padding = space[4];

/**
 * What one name does differently. Only an explicit false in isShown hides a suggestion. To keep
 * the usual dismissal, leave the onDismiss key out: the spread would copy an undefined over the
 * default.
 */
type OwnWay = { isShown?: boolean; onPress(): void; onDismiss?(): void };

/** What the gateway recommends to this engineer, as far as this version of the app can show it. */
function useGetSuggestions() {
  const { data } = useSuggestionsQuery();
  const { isAppVersionCompatible } = useAppVersion();
  // Ids hidden since this was mounted. They keep a card away even while the query's data still
  // contains it.
  const [dismissed, setDismissed] = useState<string[]>([]);
  const [tellGateway] = useWrite(DismissSuggestionDocument);
  // A ref, as the second tap must see the new time without waiting for a render. Starting at 0, it
  // lets the first dismissal through.
  const lastDismissal = useRef(0);
  const { requestFeedback, askForFeedback, closePopUp } = useFeedback('new-app');

  /** Suggestions that don't lead to an address, by name. */
  const ownWays: Record<string, OwnWay | undefined> = {
    help: { onPress: () => void messenger.presentMessenger() },
    feedback: {
      isShown: requestFeedback,
      onPress: () => askForFeedback(),
      // Takes the place of the default dismissal, so no id is added to the hidden ones: the card
      // goes when requestFeedback turns false.
      onDismiss: () => void closePopUp('Home Screen Popup'),
    },
  };

  /** The next card is under the thumb at once: the second of two quick taps isn't meant for it. */
  const withPause = (dismiss: () => void) => () => {
    const time = now().getTime();
    // With taps at 0, 300 and 600 ms, the second is dropped and doesn't move the mark, so the
    // third, 600 ms after the first, counts.
    if (time - lastDismissal.current < DOUBLE_TAP_MS) return;
    lastDismissal.current = time;
    dismiss();
  };

  // The order matters. Nulls go first, as the later steps read fields. The own way is spread last,
  // so it wins over the defaults, and the pause is wrapped around whichever onDismiss came out of
  // that.
  return (data?.tradesperson?.suggestions ?? [])
    .filter((suggestion) => suggestion !== null)
    .filter(isAppVersionCompatible)
    .filter(({ id, name }) => !dismissed.includes(id) && ownWays[name]?.isShown !== false)
    .map((suggestion) => ({
      ...suggestion,
      isDismissable: suggestion.isDismissable ?? true,
      // Without an address a press does nothing, unless the name has a way of its own.
      onPress: () => void (suggestion.url && openWeb(suggestion.url)),
      onDismiss() {
        const { id, text } = suggestion;
        trackEvent('Suggestion dismissed', { text });
        // Comes before the gateway is told, so the card doesn't wait for an answer. Building on
        // the previous list keeps ids that were added before the next render.
        setDismissed((before) => [...before, id]);
        void tellGateway({ id });
      },
      ...ownWays[suggestion.name],
    }))
    .map((suggestion) => ({ ...suggestion, onDismiss: withPause(suggestion.onDismiss) }));
}

const DOUBLE_TAP_MS = 500;

/**
 * Taken from the hook's result, so a field added in its last steps reaches the card without a
 * second type to maintain.
 */
type ShownSuggestion = ReturnType<typeof useGetSuggestions>[number];

const styles = StyleSheet.create({
  // The cards scroll to the edges of the screen.
  row: { marginTop: space[3], marginHorizontal: -space[4] },
  cards: { columnGap: space[3], paddingHorizontal: space[4] },
  card: {
    minHeight: 130,
    flexGrow: 1,
    justifyContent: 'space-between',
    rowGap: space[2],
    padding,
  },
  cross: { position: 'absolute', top: padding, right: padding },
});
