import { Fragment, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { Draft } from '@/core/drafts/draft';
import { formatDate } from '@/core/time/dates';
import { NoticeBox } from '../kit/NoticeBox';
import { P } from '../kit/P';
import { Touchable } from '../kit/Touchable';
import { theme } from '../theme';

type Props = { draft?: Draft; children: ReactNode };

/** Says that a form opened with what was typed before, and takes that away again. */
export function BackAgain({ draft, children }: Props) {
  const [starts, setStarts] = useState(0);
  function startAnew() {
    draft?.discard();
    // Parts of the form have a copy of their own.
    setStarts(starts + 1);
  }
  return (
    <>
      {draft?.backSince && (
        <NoticeBox fill={theme.tokens.colors.background.white} style={styles.note}>
          <P style={styles.text}>Unfinished, from {formatDate(draft.backSince)}</P>
          <Touchable role="button" onPress={startAnew}>
            <P color="action" weight="600">
              Start anew
            </P>
          </Touchable>
        </NoticeBox>
      )}
      <Fragment key={starts}>{children}</Fragment>
    </>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  note: { margin: space[3], justifyContent: 'space-between' },
  text: { flex: 1 },
});
