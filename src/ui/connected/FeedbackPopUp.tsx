import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackFeedbackShown } from '@/core/feedback/answers';
import { toRequest, type FeedbackType } from '@/core/feedback/topics';
import { useFeedback } from '@/core/feedback/useFeedback';
import { theme } from '@/ui/theme';
import { EmojiOptions } from '../kit/EmojiOptions';
import { Heading2, Heading3 } from '../kit/Heading';
import { Icon } from '../kit/Icon';
import { PressableOpacity } from '../kit/PressableOpacity';
import { Touchable } from '../kit/Touchable';
import { useNoteOpening } from '../useNoteOpening';

/** A card at the foot of a screen, while its topic is to be asked about. */
export function FeedbackPopUp({ topic }: { topic: FeedbackType }) {
  const { requestFeedback, askForFeedback, closePopUp } = useFeedback(topic);
  const { message, question } = toRequest(topic);
  // It lies over the list: nobody waits for the gateway to hear of it.
  const [isClosed, setClosed] = useState(false);
  const isOpen = requestFeedback && !isClosed;
  useNoteOpening(isOpen);
  useEffect(() => {
    if (requestFeedback) trackFeedbackShown(toRequest(topic), 'onscreen');
  }, [requestFeedback, topic]);

  if (!isOpen) return null;
  return (
    <View testID="feedback-popup" style={styles.layer}>
      <View style={styles.card}>
        {/* It lies under what can be pressed by itself: within it a screen reader would find nothing. */}
        <PressableOpacity
          aria-label="Give feedback"
          onPress={() => askForFeedback()}
          testID="popup-touchable"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.texts}>
          <Heading3 color="dark" align="center" testID="feedback-popup-message">
            {message}
          </Heading3>
        </View>
        <View style={styles.texts}>
          <Heading2 align="center">{question}</Heading2>
        </View>
        <View style={styles.faces}>
          <EmojiOptions label={question} onEmojiPress={askForFeedback} />
        </View>
        <Touchable
          aria-label="Close"
          onPress={() => {
            setClosed(true);
            void closePopUp();
          }}
          testID="close-popup"
          style={styles.cross}
        >
          <Icon name="crossCircle" color="skeleton" />
        </Touchable>
      </View>
    </View>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const padding = space[theme.card.padding];
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    zIndex: 1000,
    bottom: space[13],
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  card: {
    width: '95%',
    padding,
    rowGap: space[3],
    borderRadius: borderRadius[theme.card.borderRadius],
    backgroundColor: colors.background.white,
    boxShadow: '0 10px 30px #00000066',
  },
  // Room for the cross.
  texts: { marginHorizontal: 24, pointerEvents: 'none' },
  faces: { pointerEvents: 'box-none' },
  cross: { position: 'absolute', top: padding, right: padding },
});
