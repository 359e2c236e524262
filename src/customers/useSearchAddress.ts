import { useEffect, useRef, useState } from 'react';
import { useAuth } from '@/core/session/AuthProvider';
import { useDebounce } from '@/core/time/useTimers';
import { findAddresses, type LookupItem } from './findAddresses';

/** A group of addresses that the search is narrowed to. */
export type Category = { id: string; name: string };

type Outcome = { results: LookupItem[]; loading: boolean; error?: Error };

const PAUSE_MS = 200;
const MIN_LETTERS = 3;

/** Searches while the engineer types. The latest search wins, whichever answer comes first. */
export function useSearchAddress() {
  const { user } = useAuth();
  const [query, setQuery] = useState('');
  const [category, setCategory] = useState<Category>();
  const [outcome, setOutcome] = useState<Outcome>({ results: [], loading: false });
  const latest = useRef<AbortController>(undefined);
  useEffect(() => () => latest.current?.abort(), []);

  async function search(text: string, within?: Category) {
    latest.current?.abort();
    const { signal } = (latest.current = new AbortController());
    setOutcome({ results: [], loading: true });

    const request = { text, categoryId: within?.id, userId: user?.userId };
    const next: Outcome = await findAddresses(request, signal).then(
      (results) => ({ results, loading: false }),
      (error) => ({ results: [], loading: false, error }),
    );
    if (!signal.aborted) setOutcome(next);
  }

  const searchSoon = useDebounce((text: string) => {
    if (text.trim().length >= MIN_LETTERS) void search(text.trim(), category);
  }, PAUSE_MS);

  return {
    query,
    category,
    ...outcome,
    type(text: string) {
      setQuery(text);
      searchSoon(text);
    },
    /** Without one the search is wide again. */
    choose(next?: Category) {
      searchSoon.cancel();
      setCategory(next);
      void search(query, next);
    },
    retry: () => search(query, category),
  };
}
