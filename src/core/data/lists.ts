import type { ApolloCache, Reference } from '@apollo/client';
import type { ModifierDetails } from '@apollo/client/cache';
import { equal } from '@wry/equality';
import type { Tradesperson } from '@/api/types';
import { noteWritten } from './lateAnswers';

/** Something new, for the engineer's lists. */
export type Added = {
  /** The fields of the engineer that hold them. */
  lists: (keyof Tradesperson)[];
  /** What its lists ask of an item and the write hasn't answered stands here, too: plain values only. */
  item: { __typename: string; id: string } & Record<string, string | number | boolean | null>;
  /** By what its lists may be filtered. */
  traits?: Record<string, unknown>;
  /** Its place in a list that isn't paged; the first when left out. */
  place?: number;
};

/**
 * Puts something new in front of every known list that it fits, where it stays until the list is
 * fetched again. A list that asks for more than the given traits is left as it is.
 */
export function addToLists(cache: ApolloCache, { lists, item, traits = {}, place = 0 }: Added) {
  const engineer = findEngineer(cache);
  if (!engineer) return;

  const add = (known: any, { storeFieldName, toReference }: ModifierDetails) =>
    fits(storeFieldName, traits) ? insert(known, toReference(item, true)!, place) : known;
  cache.modify({ id: engineer, fields: Object.fromEntries(lists.map((name) => [name, add])) });
  // Lists on their way lack it.
  const [__typename, id] = engineer.split(':');
  noteWritten({ __typename, id, ...Object.fromEntries(lists.map((name) => [name, item])) });
}

/** Under which the cache keeps whoever is signed in, with all their lists. */
export function findEngineer(cache: ApolloCache) {
  let engineer: string | undefined;
  cache.modify<{ tradesperson: Reference }>({
    fields: {
      tradesperson(known) {
        engineer = (known as Reference | null)?.__ref;
        return known;
      },
    },
  });
  return engineer;
}

/** A list is known under its name and what was asked of it: `quotes:{"filter":{"sent":true}}`. */
function fits(storeFieldName: string, traits: Record<string, unknown>) {
  const [asked] = /\{.*\}/.exec(storeFieldName) ?? ['{}'];
  const filter: Record<string, unknown> = JSON.parse(asked).filter ?? {};
  return Object.entries(filter).every(
    ([name, wanted]) => wanted === null || wanted === '' || equal(wanted, traits[name]),
  );
}

/** Into a plain list, a list by page or one by cursor. */
function insert(known: any, item: Reference, place: number): any {
  const isItem = (each?: Reference | null) => each?.__ref === item.__ref;
  if (Array.isArray(known))
    return known.some(isItem) ? known : [...known.slice(0, place), item, ...known.slice(place)];
  if (known?.results) {
    if (known.results.some(isItem)) return known;
    return { ...known, count: known.count + 1, results: [item, ...known.results] };
  }
  if (known?.edges) {
    if (known.edges.some((edge: any) => isItem(edge?.node))) return known;
    const edge = { __typename: known.__typename?.replace('Connection', 'Edge'), node: item };
    return { ...known, edges: [edge, ...known.edges] };
  }
  return known;
}
