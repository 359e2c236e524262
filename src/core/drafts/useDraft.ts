import { useState, useSyncExternalStore } from 'react';
import { useEffectOnce } from '../react/hooks';
import { useAuth } from '../session/AuthProvider';
import type { Kept } from './draft';
import { drawerChanges, findUnfinished, newDraft, openDraft } from './drawer';
import { unanswered } from './unanswered';

type Options = {
  /** The form makes something: it begins empty, and offers what is unfinished. */
  isNew?: boolean;
} & Pick<Kept, 'toComparable'>;

/** A draft on an open form. */
export type FormDraft<Values extends object = any> = ReturnType<typeof useDraft<Values>>;

/**
 * What is on a form. `name` says of what: of one stored thing, or of something new. What was typed stays until
 * it is saved or given up, whatever closes the form: a link, a call, the end of the app or of the session, a
 * save that fails late.
 */
export function useDraft<Values extends object>(
  name: string,
  from: Values | (() => Values),
  { isNew = false, toComparable }: Options = {},
) {
  const { owner } = useAuth();
  const [draft] = useState(() => {
    const opening = { owner, name, from: typeof from === 'function' ? from() : from, toComparable };
    return isNew ? newDraft(opening) : openDraft(opening);
  });
  const [backSince] = useState(() => (draft.isChanged() ? draft.getState().begunAt : undefined));
  const state = useSyncExternalStore(draft.subscribe, draft.getState);
  useEffectOnce(() => isNew && unanswered.look());
  useSyncExternalStore(drawerChanges.subscribe, () => (isNew ? drawerChanges.get() : 0));

  const isChanged = draft.isChanged();
  return {
    ...draft,
    id: state.id,
    from: state.from,
    storedId: state.storedId,
    value: state.values,
    backSince:
      isChanged && !draft.isBeingSaved() && state.begunAt === backSince ? backSince : undefined,
    unfinished: isNew && !isChanged ? findUnfinished({ owner, name }) : [],
    resume: (earlier: Kept<Values>) => draft.update(earlier),
  };
}
