import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppState } from '@/core/appState/useAppState';
import { useDataClient } from '@/core/data/client';
import type { FormDraft } from '@/core/drafts/useDraft';
import { triggerFeedbackRequest } from '@/core/feedback/requests';
import { useNavigation } from '@/core/navigation/useNavigation';
import { isSameDay, parseISO } from '@/core/time/dates';
import { useInterval } from '@/core/time/useTimers';
import { makeOrChange } from '@/core/writes/makeOrChange';
import { useFoundMade } from '@/core/writes/useFoundMade';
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
  withAddresses,
  track,
  deletion,
  children,
  ...screen
}: Props<Form>) {
  const client = useDataClient();
  const navigation = useNavigation();
  const isFilling = usePicks(kind, draft);
  const save = useSaveDocument(kind, { withAddresses, track, draft });

  useTodaysDate(kind, draft, !id && !draft.storedId);

  async function saveFilled(put: (changes: Partial<Form>) => void) {
    // The customer or job that was just picked isn't in the form yet.
    if (isFilling) return undefined;
    const change = (storedId: string) => save(put, storedId);
    return makeOrChange(draft, () => save(put), change, id, isSameCustomer);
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
      save={saveFilled}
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
  { date, moveTo, isOfItsDay }: DocumentDescription<any, Form>,
  { getState, getUntouched, isSaving, isTried, update }: FormDraft,
  isNew: boolean,
) {
  function moveToToday() {
    const [{ filled, values }, untouched] = [getState(), getUntouched()];
    const written = values[date] as string;
    const isChosen = written !== untouched[date] || isOfItsDay?.(values as Form);
    const today = now();
    // What was sent may be stored by now, with the date of its own day.
    const isSent = isSaving() || isTried();
    if (!isNew || isChosen || isSent || isSameDay(parseISO(written), today)) return;
    // What follows from the date may have been chosen all the same: how long the customer has to pay.
    const move = (form: object) => moveTo(form as Form, today);
    update({ filled: { ...filled, ...move(untouched) }, values: { ...values, ...move(values) } });
  }
  // Also after a change: given to another customer, a certificate is begun anew.
  useEffect(moveToToday);
  useAppState({ onForeground: moveToToday });
  // Some are written over midnight.
  useInterval(moveToToday, MINUTE_MS);
}

const MINUTE_MS = 60_000;
const { space } = theme.tokens;
const styles = StyleSheet.create({
  deletion: { marginHorizontal: space[3], marginBottom: space[8] },
});
