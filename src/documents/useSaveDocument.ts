import type { ApolloClient } from '@apollo/client';
import { TradespersonCustomersDocument } from '@/api/generated/TradespersonCustomers';
import { useDataClient } from '@/core/data/client';
import { gatewayErrors, hasStatus, isUnanswered } from '@/core/data/gatewayErrors';
import { fetchNow } from '@/core/data/refetch';
import { isSame } from '@/core/drafts/rebase';
import type { FormDraft } from '@/core/drafts/useDraft';
import { triggerFeedbackRequest } from '@/core/feedback/requests';
import { mainToasts } from '@/core/toast';
import { FinalError, startAgain, useSettle } from '@/core/writes/useSettle';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useChange, useMake } from '@/core/writes/useWrite';
import { findPictureProblem } from '@/report/uploads/uploadImage';
import { readAnswer, type DocumentDescription, type DocumentForm } from './description';
import { checkId, toMaking } from './making';
import { fetchDocument } from './useDocument';

type Options<Form> = {
  withAddresses: boolean;
  draft: FormDraft & { value: Form };
  /** After something new was made: tells analytics. */
  track?(saved: any): void;
};

/**
 * Saves a form: as a new document, or with an id as a change of that one. The promise holds what the
 * gateway answered, or nothing when nothing was saved; the engineer has been told why.
 */
export function useSaveDocument<Form extends DocumentForm>(
  kind: DocumentDescription<any, Form>,
  { withAddresses, draft, track }: Options<Form>,
) {
  const client = useDataClient();
  const settle = useSettle();
  const tellFailure = useTellFailure();
  const { texts } = kind;

  const [create] = useMake(toMaking(kind), {
    form: draft,
    onDone(data) {
      track?.(readAnswer(kind.create, data));
      void triggerFeedbackRequest(kind.name, client);
    },
    failure: (error) => (isUnanswered(error) ? toUnanswered(kind) : texts.notCreated),
    onFailed: (error) =>
      void (hasStatus(gatewayErrors(error), 404) && dropMissingContact(client, draft)),
  });
  const [change] = useChange(kind.update.document, {
    form: draft,
    check: checkId(kind.update),
    refetch: kind.stale,
    success: texts.updated,
    failure: texts.notUpdated,
    async findMade({ id }, _before, asking) {
      const stored = await fetchDocument(kind, id, asking);
      if (!stored) return undefined;
      // If the save got through, the form on top of what is stored now changes nothing.
      const form = kind.toForm(stored);
      draft.putOn(form);
      return isSame(draft.getSent(), form) ? { [kind.update.field]: stored } : undefined;
    },
  });

  return async function save(
    put: (changes: Partial<Form>) => void,
    id?: string,
  ): Promise<{ id: string } | undefined> {
    // What an earlier save has made may just have been put into the form.
    const typed: Form = draft.getState().values;
    const problem = kind.findProblem(typed);
    if (problem) return void mainToasts.showToast(problem, { mode: 'error' });
    async function prepare() {
      try {
        const changes = (await kind.prepare?.(typed, client, id)) ?? {};
        const { contactAddressId, jobAddressId } = draft.getState().from;
        // A form with what is never sent wouldn't be known again in what is stored.
        const unsent = id && !withAddresses && { contactAddressId, jobAddressId };
        // Sent ahead of the form, it needn't be sent again.
        put({ ...changes, ...unsent } as Partial<Form>);
        return { ...typed, ...changes };
      } catch (error) {
        const failure = id ? texts.notUpdated : texts.notCreated;
        const reason = findPictureProblem(error);
        return void tellFailure(error, reason ? `${failure}. ${reason}` : failure);
      }
    }
    if (!id) {
      const form = await prepare();
      const input = form && kind.toInput(form, { withAddresses });
      return input && readAnswer(kind.create, await create({ input }));
    }
    const changed = await change(id, async () => {
      if (!(await prepare())) return undefined;
      // Somebody may have changed it elsewhere, also while the form was open.
      const load = () => fetchStored(kind, id, client, draft);
      const form = await settle(draft, load, texts.notUpdated);
      return form && { id, input: kind.toInput(form, { withAddresses }) };
    });
    return readAnswer(kind.update, changed);
  };
}

/** A customer who was deleted elsewhere leaves the form: it asks for another. */
async function dropMissingContact(
  client: ApolloClient,
  draft: FormDraft & { value: DocumentForm },
) {
  const data = await fetchNow(client, TradespersonCustomersDocument, {}).catch(() => undefined);
  const customers = data?.tradesperson?.customers;
  if (customers && !customers.some(({ contact }) => contact.id === draft.value.contactId))
    draft.change({ contactId: '' });
}

async function fetchStored<Form extends DocumentForm>(
  kind: DocumentDescription<any, Form>,
  id: string,
  client: ApolloClient,
  draft: Pick<FormDraft, 'becomeNew'>,
) {
  const stored = await fetchDocument(kind, id, client);
  if (!stored) throw startAgain(draft, kind.word, id);
  const reason = kind.whyFinal?.(stored);
  if (reason) throw new FinalError(reason);
  return kind.toForm(stored);
}

const toUnanswered = ({ word }: DocumentDescription) =>
  `No answer. Save again: the ${word} won't be made twice`;
