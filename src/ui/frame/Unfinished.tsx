import { Fragment, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Draft, Kept } from '@/core/drafts/draft';
import { leavingQuestion } from '@/core/navigation/useGoBackConfirmation';
import { formatDay } from '@/core/time/dates';
import { saysYes, type Question } from '@/core/writes/saysYes';
import { NoticeBox } from '../kit/NoticeBox';
import { P } from '../kit/P';
import { Touchable } from '../kit/Touchable';
import { theme } from '../theme';

export type UnfinishedProps = {
  /** Left out, the form closes without a question. */
  draft?: Draft;
  /** What an unfinished one is, as in "certificate for Priya Nair". */
  describe?(values: Kept['values']): ReactNode;
};

/**
 * Over a form: what was begun earlier. On a stored thing it is back already, and can be taken away; something
 * new begins empty, and can go on with it.
 */
export function Unfinished({
  draft,
  describe,
  children,
}: UnfinishedProps & { children: ReactNode }) {
  const [starts, setStarts] = useState(0);
  const startWith = (change: () => void) => () => {
    change();
    // Parts of the form have a copy of their own.
    setStarts(starts + 1);
  };
  const startAnew = async ({ discard }: Draft) => {
    if (await saysYes(loss)) startWith(discard)();
  };
  return (
    <>
      {draft?.backSince && (
        <Note since={draft.backSince} action="Start anew" onPress={() => startAnew(draft)} />
      )}
      {draft?.unfinished?.map((earlier) => (
        <Note
          key={earlier.id}
          what={describe?.(earlier.values)}
          since={earlier.begunAt}
          action="Continue"
          onPress={startWith(() => draft.resume?.(earlier))}
        />
      ))}
      <Fragment key={starts}>{children}</Fragment>
    </>
  );
}

const loss: Question = { ...leavingQuestion, title: 'Start anew?' };

type NoteProps = { what?: ReactNode; since: string; action: string; onPress(): void };

export const Note = ({ what, since, action, onPress }: NoteProps) => (
  <NoticeBox fill={theme.tokens.colors.background.white} style={styles.note}>
    <P style={styles.text}>
      Unfinished{what && ' '}
      {what}, from {formatDay(since, 'EEE d MMMM')}
    </P>
    <Touchable role="button" onPress={onPress} style={styles.action}>
      <P color="action" weight="600">
        {action}
      </P>
    </Touchable>
  </NoticeBox>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  note: {
    marginHorizontal: space[3],
    marginTop: space[2],
    marginBottom: space[3],
    paddingHorizontal: space[4],
    gap: space[3],
  },
  text: { flex: 1 },
  action: { paddingVertical: space[2] },
});
