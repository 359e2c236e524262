import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParseQueryError } from '@/api/queryResults';
import type { JobPick } from '@/core/navigation/routes';
import { useDropWhenGone } from '@/core/navigation/useDropWhenGone';
import { useNavigation } from '@/core/navigation/useNavigation';
import { Screen } from '@/ui/frame/Screen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { CTAButton } from '@/ui/kit/CTAButton';
import { theme } from '@/ui/theme';
import type { DocumentDescription, StoredDocument } from '../description';
import { usePreview } from '../pdf/usePreview';
import { useDocument } from '../useDocument';
import { useDeleteDocument } from '../writes';
import { LinkedJob } from './LinkedJob';

type Props<Stored extends StoredDocument> = {
  kind: DocumentDescription<Stored>;
  id: string;
  title: string;
  /** Of the button at the end. */
  deletion: string;
  canEdit?(stored: Stored): boolean;
  /** The document itself: summary, totals, comment. */
  children(stored: Stored): ReactNode;
  /** Between "Send" and the job. */
  actions?(stored: Stored): ReactNode;
  pick(id: string): JobPick;
  /** "Preview" stays as it is while the PDF is made. */
  hidesRendering?: boolean;
  onPreviewed?(stored?: Stored): void;
  testID: string;
  scrollTestID?: string;
};

/** One stored document, and all that can be done with it. */
export function DocumentDetailsScreen<Stored extends StoredDocument>({
  kind,
  id,
  title,
  deletion,
  canEdit = () => true,
  children,
  actions,
  pick,
  hidesRendering = false,
  onPreviewed,
  testID,
  scrollTestID,
}: Props<Stored>) {
  const navigation = useNavigation();
  const query = useDocument(kind, id);
  const stored = query.data;
  useCloseWhenGone(stored !== undefined, ParseQueryError.isParseQueryError(query.error));

  const [preview, isRendering, sheet] = usePreview(kind, id, {
    onShown: () => onPreviewed?.(stored),
  });
  const [remove, isRemoving] = useDeleteDocument(kind, navigation.goBack);
  const send = ({ contact }: Stored) =>
    navigation.navigate('SendFiles', { id, attachmentType: kind.name, contactId: contact?.id });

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
            show: !stored || canEdit(stored),
            onPress: () => kind.openEditor(navigation, id),
          },
        ]}
        query={query}
        failure={kind.texts.notLoaded}
        testID={testID}
        scrollTestID={scrollTestID}
      >
        {(shown) => (
          <View style={styles.column}>
            {children(shown)}
            <CTAButton testID="send-or-resend-button" onPress={() => send(shown)}>
              {shown.sentAt ? 'Resend' : 'Send'}
            </CTAButton>
            {actions?.(shown)}
            <LinkedJob kind={kind} stored={shown} pick={pick(id)} />
            <View style={styles.deletion}>
              <ActionCard
                label={deletion}
                icon="trash"
                color="error"
                applyBorderRadiusTop
                applyBorderRadiusBottom
                onPress={() => void remove({ id })}
                isBusy={isRemoving}
                testID={`delete-${kind.word}-button`}
              />
            </View>
          </View>
        )}
      </Screen>
      {/* Also of a document that is still loading. */}
      {sheet}
    </>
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
