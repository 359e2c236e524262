import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getAnswers,
  getFollowUpQuestion,
  keepAnswer,
  type ButtonOption,
  type FeedbackData,
} from '@/core/feedback/answers';
import type { FeedbackRequest } from '@/core/feedback/topics';
import { Card } from '@/ui/kit/Card';
import { EmojiOptions } from '@/ui/kit/EmojiOptions';
import { Heading2, Heading3 } from '@/ui/kit/Heading';
import { Input } from '@/ui/kit/Input';
import { P } from '@/ui/kit/P';
import { Touchable } from '@/ui/kit/Touchable';
import { theme } from '@/ui/theme';
import { FeedbackTextButton } from './FeedbackTextButton';

type Props = {
  request: FeedbackRequest & { question: string };
  data: FeedbackData;
  onChange(data: FeedbackData): void;
};

/** The question with its four faces and, once rated, what the engineer may add. */
export function EmojiModalCard({ request, data, onChange }: Props) {
  const { key, message, question } = request;
  const { rating, buttonSelected } = data;
  const rate = (next: number) =>
    onChange({
      ...data,
      rating: next,
      buttonSelected: keepAnswer(buttonSelected, key, [rating, next]),
    });

  return (
    <Card color="grey" style={styles.card}>
      <Heading3 align="center">{message}</Heading3>
      <Heading2 align="center">{question}</Heading2>
      <EmojiOptions label={question} rating={rating} onEmojiPress={rate} />
      {rating !== undefined && (
        <FollowUp topic={key} data={{ ...data, rating }} onChange={onChange} />
      )}
    </Card>
  );
}

type FollowUpProps = {
  topic: string;
  data: FeedbackData & { rating: number };
  onChange(data: FeedbackData): void;
};

function FollowUp({ topic, data, onChange }: FollowUpProps) {
  const [isCommenting, setIsCommenting] = useState(false);
  const [bold, normal] = getFollowUpQuestion(data.rating);
  const answers = Object.entries(getAnswers(data.rating, topic)) as [ButtonOption, string][];

  return (
    <>
      <P size={3} align="center">
        <P size={3} weight="700">
          {bold}
        </P>{' '}
        {normal}
      </P>
      <View role="radiogroup" aria-label={normal} style={styles.answers}>
        {answers.map(([option, text]) => (
          <FeedbackTextButton
            key={option}
            text={text}
            isSelected={data.buttonSelected === option}
            onPress={() => onChange({ ...data, buttonSelected: option })}
            testID={`feedback-text-button-${option}`}
          />
        ))}
      </View>
      {isCommenting ? (
        <Input
          testID="feedback-comment-input"
          label="Additional feedback"
          icon="pencil"
          autoFocus
          multiline
          maxLength={4000}
          value={data.comment}
          onValueChange={(comment) => onChange({ ...data, comment })}
        />
      ) : (
        <Touchable onPress={() => setIsCommenting(true)}>
          <P size={2} color="action" align="center">
            Leave a comment
          </P>
        </Touchable>
      )}
    </>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  card: { rowGap: space[4] },
  answers: { rowGap: space[2] },
});
