import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Circle } from './Circle';
import { Heading1 } from './Heading';
import { Touchable } from './Touchable';

/** From the worst to the best: a face's place is its rating. Screen readers say the word. */
const faces = [
  ['😖', 'Bad'],
  ['🙄', 'Not great'],
  ['🙂', 'Good'],
  ['😍', 'Great'],
];

type Props = {
  /** Of the question. */
  label: string;
  rating?: number;
  onEmojiPress(rating: number): void;
};

/** Four faces to rate something by. */
export const EmojiOptions = ({ label, rating, onEmojiPress }: Props) => (
  <View role="radiogroup" aria-label={label} style={styles.row}>
    {faces.map(([emoji, word], index) => (
      <Touchable
        key={emoji}
        role="radio"
        aria-label={word}
        aria-checked={rating === index}
        onPress={() => onEmojiPress(index)}
        testID={`selectable-emoji-${index}`}
      >
        <Circle sizeMultiplier={1.5} shadow={rating === index}>
          <Heading1 role="none">{emoji}</Heading1>
        </Circle>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    paddingVertical: theme.tokens.space[2],
  },
});
