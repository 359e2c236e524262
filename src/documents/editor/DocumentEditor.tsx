import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/core/appState/useAppState';
import { useDataClient } from '@/core/data/client';
import type { FormDraft } from '@/core/drafts/useDraft';
import { useFoundMade } from '@/core/drafts/useFoundMade';
import { triggerFeedbackRequest } from '@/core/feedback/requests';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useEffectOnce, useIsMounted, useUpdatingRef } from '@/core/react/hooks';
import { isSameDay, parseISO, waitMs } from '@/core/time/dates';
import { useInterval } from '@/core/time/useTimers';
import { makeOrChange } from '@/core/writes/makeOrChange';
import { now } from '@/device/clock';
import { useContactCustomer } from '@/ui/connected/useContactCustomer';
import { EditorScreen, type EditorScreenProps } from '@/ui/frame/EditorScreen';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { DeletionCard, useDeleteDocument } from '../DeletionCard';
import type { DocumentDescription, DocumentForm } from '../description';
import { isSameCustomer } from '../making';
import { useSaveDocument } from '../useSaveDocument';
import { usePicks } from './usePicks';

type Props<Form extends DocumentForm> = Omit<
  EditorScreenProps<{ id: string }>,
  'look' | 'draft' | 'save' | 'onSaved' | 'busy' | 'onLeave' | 'children'
> & {
  kind: DocumentDescription<any, Form>;
  /** The document that is edited; without it the form makes a new one. */
  id?: string;
  draft: FormDraft & { value: Form };
  /** What the form still lacks is on its way: "Save" waits for it. */
  isIncomplete?: boolean;
  withAddresses: boolean;
  track?: Parameters<typeof useSaveDocument>[1]['track'];
  /** What the button that deletes it says. */
  deletion?: string;
  children: ReactNode;
};

/** The screen on which a document is written. Saved, it leads to the document's details. */
export function DocumentEditor<Form extends DocumentForm>({
  kind,
  id,
  draft,
  isIncomplete = false,
  withAddresses,
  track,
  deletion,
  children,
  ...screen
}: Props<Form>) {
  const client = useDataClient();
  const isOpen = useIsMounted();
  const navigation = useNavigation();
  const isFilling = usePicks(kind, draft);
  const save = useSaveDocument(kind, { withAddresses, track, draft });

  useTodaysDate(kind, draft, !id && !draft.storedId);

  const latest = useUpdatingRef({ isIncomplete, isFilling, save });
  async function saveComplete(put: (changes: Partial<Form>) => void) {
    while (latest.current.isIncomplete && isOpen.current) await waitMs(100);
    // The customer or job that was just picked isn't in the form yet.
    if (latest.current.isFilling) return undefined;
    const change = (storedId: string) => latest.current.save(put, storedId);
    return makeOrChange(draft, () => latest.current.save(put), change, id, isSameCustomer);
  }

  const openDetails = (storedId: string) => kind.openDetails(navigation, storedId);
  useFoundMade(draft, openDetails);

  const [remove, isRemoving] = useDeleteDocument(kind, () => {
    draft.discard();
    // The details below are of something that is gone: they close as well.
    navigation.goBack();
  });

  return (
    <EditorScreen
      {...screen}
      look="page"
      draft={draft}
      describe={({ contactId }: Form) => <Described word={kind.word} contactId={contactId} />}
      save={saveComplete}
      onSaved={(saved) => openDetails(saved.id)}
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

/** "certificate for Priya Nair" */
function Described({ word, contactId }: { word: string; contactId: string }) {
  const { customer } = useContactCustomer(contactId);
  const name = customer?.contact?.fullName;
  return name ? `${word} for ${name}` : word;
}

/** A new document that is finished on a later day bears the date of that day, unless one was chosen. */
function useTodaysDate<Form extends DocumentForm>(
  { date, moveTo }: DocumentDescription<any, Form>,
  { getState, getUntouched, isSaving, update }: FormDraft,
  isNew: boolean,
) {
  function moveToToday() {
    const [{ filled, values }, untouched] = [getState(), getUntouched()];
    const written = values[date] as string;
    const isChosen = written !== untouched[date];
    const today = now();
    if (!isNew || isChosen || isSaving() || isSameDay(parseISO(written), today)) return;
    // What follows from the date may have been chosen all the same: how long the customer has to pay.
    const move = (form: object) => moveTo(form as Form, today);
    update({ filled: { ...filled, ...move(untouched) }, values: { ...values, ...move(values) } });
  }
  useEffectOnce(moveToToday);
  useAppState({ onForeground: moveToToday });
  // Some are written over midnight.
  useInterval(moveToToday, MINUTE_MS);
}

const MINUTE_MS = 60_000;
const { space } = theme.tokens;
const styles = StyleSheet.create({
  deletion: { marginHorizontal: space[3], marginBottom: space[8] },
});
