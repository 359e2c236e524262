import { createErrorClass } from '@/device/errors';
import type { DraftStore } from '../drafts/draft';
import { unanswered } from '../drafts/unanswered';
import { inTime } from './inTime';
import { saysYes, type Question } from './saysYes';
import { useTellFailure } from './useTellFailure';

/** For when somebody else has changed the same fields since the form opened. One without a title goes by its name. */
export function toClashQuestion(
  names: Iterable<string>,
  toTitle?: (name: string) => string | undefined,
): Question {
  const fields = Array.from(names, (name) => toTitle?.(name) ?? toWords(name)).join(', ');
  return {
    title: 'Changed meanwhile',
    message: `This was changed elsewhere since you opened it: ${fields}. Save yours in its place?`,
    no: 'Cancel',
    yes: 'Save mine',
  };
}

/** "bankAccountNumber" reads "bank account number". */
const toWords = (name: string) =>
  name
    .replace(/-|(?=[A-Z])/g, ' ')
    .toLowerCase()
    .replace(/ (id|url)$/, '');

/** Nothing can be written any more as it was meant. The message is for the engineer. */
export const FinalError = createErrorClass('FinalError');

/** For a form whose thing was deleted elsewhere: what is on it isn't lost, the next save makes another. */
export function startAgain(draft: Pick<DraftStore, 'becomeNew'>, word: string, id: string) {
  draft.becomeNew();
  unanswered.dropMade(id);
  return new FinalError(`The ${word} was deleted. Save again to make another`);
}

/**
 * What to call before a stored thing is written: it puts the draft on top of what is stored by now. Resolves to
 * what to write, or to nothing when the engineer doesn't want to, or when nobody could be asked: then they were
 * told.
 */
export function useSettle() {
  const tellFailure = useTellFailure();
  return async function settle<Values extends object>(
    draft: Pick<DraftStore<Values>, 'putOn' | 'getSent'>,
    load: () => Promise<Values>,
    failure: string,
  ): Promise<Values | undefined> {
    try {
      const stored = await inTime(load());
      const clashes = draft.putOn(stored);
      if (clashes.length > 0 && !(await saysYes(toClashQuestion(clashes)))) return undefined;
      // The phone keeps no field that was cleared, and what isn't sent would stay as it is stored.
      const cleared = Object.fromEntries(Object.keys(stored).map((name) => [name, undefined]));
      return { ...cleared, ...draft.getSent() };
    } catch (error) {
      tellFailure(error, error instanceof FinalError ? error.message : failure);
      return undefined;
    }
  };
}
