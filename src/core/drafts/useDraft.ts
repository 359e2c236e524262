import { useState, useSyncExternalStore } from 'react';
import { useAuth } from '../session/AuthProvider';
import { openDraft } from './drawer';

type Options = {
  /** The form makes something: the one that is still being saved is another. */
  isNew?: boolean;
};

/**
 * What is on a form. `form` says of what: of one stored thing, or of something new for somebody. What was
 * typed stays until it is saved or given up, whatever closes the form: a link, a call, the end of the app or
 * of the session, a save that fails late.
 */
export function useDraft<Values extends object>(
  form: string,
  from: Values | (() => Values),
  { isNew }: Options = {},
) {
  const userId = useAuth().user?.userId ?? '';
  const [draft] = useState(() =>
    openDraft({
      form: `${userId}/${form}`,
      from: typeof from === 'function' ? from() : from,
      isNew,
    }),
  );
  const {
    from: was,
    values,
    isBack,
    begunAt,
    id,
  } = useSyncExternalStore(draft.subscribe, draft.getState);
  const backSince = isBack && draft.isChanged() ? begunAt : undefined;
  return { ...draft, id, from: was, value: values, backSince };
}
