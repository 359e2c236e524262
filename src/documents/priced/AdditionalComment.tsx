import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '@/ui/kit/FieldMessage';
import { Input } from '@/ui/kit/Input';
import { P } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';

/** What the engineer added for the customer; nothing without a comment. */
export const AdditionalComment = ({ word, comment }: { word: string; comment?: string | null }) =>
  Boolean(comment) && (
    <View style={styles.box}>
      <View style={styles.comment}>
        <SummaryItem label="additional comments for customer">
          <P>{comment}</P>
        </SummaryItem>
      </View>
      <FieldMessage text={toCommentNote(word)} />
    </View>
  );

type Props = {
  /** On which the comment will stand. */
  word: string;
  value?: string | null;
  onChange(comment: string): void;
};

export const AdditionalCommentInput = ({ word, value, onChange }: Props) => (
  <View>
    <Input
      label="Additional comments for customer"
      icon="pencil"
      multiline
      maxLength={4000}
      returnKeyType="default"
      value={value ?? ''}
      onValueChange={onChange}
    />
    <FieldMessage text={toCommentNote(word)} />
  </View>
);

const toCommentNote = (word: string) =>
  `The above description will appear at the end of the ${word}.`;

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  box: { borderRadius: borderRadius.medium, backgroundColor: colors.background.white },
  comment: { padding: space[4] },
});
