import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDataClient } from '@/core/data/useDataClient';
import { triggerFeedbackRequest } from '@/core/feedback/writes';
import { formsBeingSaved } from '@/core/forms/keptForms';
import { noteSave } from '@/core/forms/newestSave';
import type { useDraft } from '@/core/forms/useDraft';
import { useHoldSaved, useKeepForm } from '@/core/forms/useKeptForm';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useIsOpen } from '@/core/react/useIsOpen';
import { useUpdatingRef } from '@/core/react/useUpdatingRef';
import { waitMs } from '@/core/time/dates';
import { EditorScreen, type EditorScreenProps } from '@/ui/frame/EditorScreen';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { DeletionCard } from '../DeletionCard';
import type { DocumentDescription, DocumentForm } from '../description';
import { useDeleteDocument } from '../useDeleteDocument';
import { useSaveDocument } from '../useSaveDocument';
import { usePicks } from './usePicks';

type Props<Form extends DocumentForm> = Omit<
  EditorScreenProps<{ id: string }>,
  'look' | 'draft' | 'save' | 'onSaved' | 'busy' | 'onLeave' | 'children'
> & {
  kind: DocumentDescription<any, Form>;
  /** The document that is edited; without it the form makes a new one. */
  id?: string;
  draft: ReturnType<typeof useDraft<Form>>;
  /** The draft without what the app has filled in by itself, and may fill in anew. */
  typed?: object;
  /** What the form still lacks is on its way: "Save" waits for it. */
  isIncomplete?: boolean;
  /** Where the phone keeps a new one: what was begun for one job must not turn up in another's. */
  keptAs?: string;
  withAddresses: boolean;
  track?: Parameters<typeof useSaveDocument>[1]['track'];
  /** What the button that deletes it says. */
  deletion?: string;
  children: ReactNode;
};

/** Where the phone keeps a form that was open when the app ended. */
export const toKeptKey = ({ name }: Pick<DocumentDescription, 'name'>, id?: string) =>
  `${name}/${id ?? 'new'}`;

/** The screen on which a document is written. Saved, it leads to the document's details. */
export function DocumentEditor<Form extends DocumentForm>({
  kind,
  id,
  draft,
  typed = draft.value,
  isIncomplete = false,
  keptAs = toKeptKey(kind, id),
  withAddresses,
  track,
  deletion,
  children,
  ...screen
}: Props<Form>) {
  const client = useDataClient();
  const isOpen = useIsOpen();
  const navigation = useNavigation();
  const [unanswered] = useState(draft.value.sent);
  const prepared = useRef<Partial<Form>>({});
  const save = useSaveDocument(kind, {
    withAddresses,
    track,
    unanswered,
    onPrepared(changes) {
      prepared.current = changes;
      draft.change(changes);
      hold({ ...draft.value, ...changes });
    },
  });
  const isFilling = usePicks(kind, draft);
  // Not by `useKeepDraft`: what was sent ahead of the form has to be kept with it.
  const keep = useKeepForm(keptAs, () => (draft.isChanged() ? typed : undefined));
  const hold = useHoldSaved(keep);

  async function saveDraft() {
    // The customer or job that was just picked isn't in the form yet.
    if (isFilling) return undefined;
    const { isReplaced } = noteSave(id && keptAs);
    hold(draft.value);
    formsBeingSaved.add(keptAs);
    const saved = await save(draft.value, id);
    formsBeingSaved.delete(keptAs);
    hold();
    if (isReplaced()) return saved;
    // A link may have closed the form meanwhile: written twice, it would be paid twice.
    if (saved) await keep();
    // Whoever left in trust of the save finds all of it when they open the form again.
    else if (!isOpen.current && !client.isStopped)
      await keep(isIncomplete ? typed : { ...draft.value, ...prepared.current });
    return saved;
  }

  const latest = useUpdatingRef({ isIncomplete, saveDraft });
  async function saveComplete() {
    while (latest.current.isIncomplete && isOpen.current) await waitMs(100);
    return latest.current.saveDraft();
  }

  const [remove, isRemoving] = useDeleteDocument(kind, () => {
    draft.markKept();
    // The details below are of something that is gone: they close as well.
    navigation.goBack();
  });

  return (
    <EditorScreen
      {...screen}
      look="page"
      draft={draft}
      save={saveComplete}
      onSaved={(saved) => kind.openDetails(navigation, saved.id)}
      busy={isRemoving}
      // Whoever gives up a new one may have a reason to tell.
      onLeave={() => void (id || triggerFeedbackRequest(kind.name, client))}
    >
      {isFilling ? <Spinner fill /> : children}
      {id && deletion && (
        <View style={styles.deletion}>
          <DeletionCard kind={kind} label={deletion} onPress={() => remove({ id })} />
        </View>
      )}
    </EditorScreen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  deletion: { marginHorizontal: space[3], marginBottom: space[8] },
});
