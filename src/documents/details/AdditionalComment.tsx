import { StyleSheet, View } from 'react-native';
import { FieldMessage } from '@/ui/kit/FieldMessage';
import { P } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { toCommentNote } from '../editor/AdditionalCommentInput';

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

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  box: { borderRadius: borderRadius.medium, backgroundColor: colors.background.white },
  comment: { padding: space[4] },
});
