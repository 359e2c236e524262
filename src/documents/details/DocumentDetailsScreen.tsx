import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParseQueryError } from '@/api/queryResults';
import { useDataClient } from '@/core/data/client';
import { drawerChanges, findUnfinished, openDraft } from '@/core/drafts/drawer';
import { useDropWhenGone } from '@/core/navigation/useDropWhenGone';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuth } from '@/core/session/AuthProvider';
import { Screen } from '@/ui/frame/Screen';
import { Note } from '@/ui/frame/Unfinished';
import { CTAButton } from '@/ui/kit/CTAButton';
import { theme } from '@/ui/theme';
import { DeletionCard, useDeleteDocument } from '../DeletionCard';
import type { DocumentDescription, StoredDocument } from '../description';
import { openSending } from '../sending/openSending';
import { useDocument } from '../useDocument';
import { usePreview } from '../usePreview';
import { FileLinkedJob } from './FileLinkedJob';

type Props<Stored extends StoredDocument> = {
  kind: DocumentDescription<Stored>;
  id: string;
  title: string;
  /** Of the button at the end. */
  deletion: string;
  /** The document itself: summary, totals, comment. */
  children(stored: Stored): ReactNode;
  /** Between "Send" and the job. */
  actions?(stored: Stored): ReactNode;
  /** "Preview" stays as it is while the PDF is made. */
  hidesRendering?: boolean;
  testID: string;
  scrollTestID?: string;
};

/** One stored document, and all that can be done with it. */
export function DocumentDetailsScreen<Stored extends StoredDocument>({
  kind,
  id,
  title,
  deletion,
  children,
  actions,
  hidesRendering = false,
  testID,
  scrollTestID,
}: Props<Stored>) {
  const client = useDataClient();
  const navigation = useNavigation();
  const query = useDocument(kind, id);
  const stored = query.data;
  useCloseWhenGone(stored !== undefined, ParseQueryError.isParseQueryError(query.error));

  const [preview, isRendering, sheet] = usePreview(kind, id, {
    onShown: () => kind.trackPreviewed(id, stored, client),
  });
  const [remove, isRemoving] = useDeleteDocument(kind, navigation.goBack);

  return (
    <>
      <Screen
        title={title}
        back
        actions={[
          {
            title: 'Preview',
            onPress: () => void preview(),
            isBusy: isRendering && !hidesRendering,
          },
          {
            title: 'Edit',
            testID: `edit-${kind.word}`,
            // The editor loads what is missing by the same id.
            show: !stored || !kind.whyFinal?.(stored),
            onPress: () => kind.openEditor(navigation, id),
          },
        ]}
        query={query}
        failure={kind.texts.notLoaded}
        testID={testID}
        scrollTestID={scrollTestID}
      >
        {(shown) => (
          <>
            <UnsavedChanges
              kind={kind}
              stored={shown}
              open={() => kind.openEditor(navigation, id)}
            />
            <View style={styles.column}>
              {children(shown)}
              <CTAButton
                testID="send-or-resend-button"
                onPress={() => openSending(navigation, kind, shown)}
              >
                {shown.sentAt ? 'Resend' : 'Send'}
              </CTAButton>
              {actions?.(shown)}
              <FileLinkedJob kind={kind} stored={shown} />
              <View style={styles.deletion}>
                <DeletionCard
                  kind={kind}
                  label={deletion}
                  onPress={() => void remove({ id })}
                  isBusy={isRemoving}
                />
              </View>
            </View>
          </>
        )}
      </Screen>
      {/* Also of a document that is still loading. */}
      {sheet}
    </>
  );
}

/** What was typed and isn't part of it yet: nobody should send it without. */
function UnsavedChanges<Stored extends StoredDocument>({
  kind,
  stored,
  open,
}: Pick<Props<Stored>, 'kind'> & { stored: Stored; open(): void }) {
  const { owner } = useAuth();
  const name = `${kind.name}/${stored.id}`;
  useSyncExternalStore(drawerChanges.subscribe, drawerChanges.get);
  const [unfinished] = findUnfinished({ owner, name });
  const isUnfinished = Boolean(unfinished);
  useEffect(() => {
    // A save without an answer may have got through.
    if (isUnfinished) openDraft({ owner, name, from: kind.toForm(stored) });
  }, [isUnfinished, owner, name, kind, stored]);
  return (
    unfinished && (
      <Note what="changes" since={unfinished.begunAt} action="Continue" onPress={open} />
    )
  );
}

/** What was here a moment ago has been deleted. One that was gone before gets the failure's words. */
function useCloseWhenGone(isThere: boolean, isGone: boolean) {
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  const wasThere = useRef(false);
  useDropWhenGone(isGone);
  useEffect(() => {
    if (isGone && isFocused && wasThere.current) goBack();
    wasThere.current ||= isThere;
  }, [isThere, isGone, isFocused, goBack]);
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[3], paddingHorizontal: space[3], paddingBottom: space[8] },
  deletion: { marginTop: space[5] },
});
