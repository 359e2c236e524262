import { useDraft } from '@/core/forms/useDraft';

/** The draft of a form, with what the phone has kept of it: that is still to be saved. */
export const useKeptDraft = <Form extends object>(initial: Form, { values }: { values?: Form }) =>
  useDraft(values ?? initial, undefined, initial);
