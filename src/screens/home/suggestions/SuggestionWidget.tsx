import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/ui/kit/Card';
import { toColor } from '@/ui/kit/colorStyles';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme, type IconName } from '@/ui/theme';
import type { ShownSuggestion } from './useSuggestions';

/** One suggestion; the cross lies over the card, so that each can be pressed alone. */
export function SuggestionWidget({ suggestion }: { suggestion: ShownSuggestion }) {
  const { text, icon, colour, isDismissable, onPress, onDismiss } = suggestion;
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
const padding = space[4];
const styles = StyleSheet.create({
  card: {
    minHeight: 130,
    flexGrow: 1,
    justifyContent: 'space-between',
    rowGap: space[2],
    padding,
  },
  cross: { position: 'absolute', top: padding, right: padding },
});
