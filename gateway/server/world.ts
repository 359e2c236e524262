import { createStore, type Store } from '../store';
import type { Context } from '../subjects/context';
import { createFaults } from './faults';
import { createFileStore } from './files';
import { defaultFlags } from './flags';

// Days and slots are those of the UK, whatever the machine's own zone.
process.env.TZ = 'Europe/London';

export type WorldOptions = {
  /** Where the app runs, for the links in mails. */
  appUrl: string;
  /** The day to start on, "2026-03-14" or a full moment. Today, when left out. */
  day?: string;
  /** More work than one engineer has: see `createStore`. */
  volume?: Parameters<typeof createStore>[1];
};

export type World = ReturnType<typeof createWorld>;

/** Everything the gateway holds. Its objects stay the same: a reset fills them anew. */
export function createWorld({ appUrl, day, volume }: WorldOptions) {
  const clock = createClock(day);
  const store = createStore(clock.now(), volume);
  const newcomers = new Map<string, Store>();

  const world = {
    appUrl,
    clock,
    faults: createFaults(),
    files: createFileStore(),
    flags: { ...defaultFlags },
    received: createReceived(),
    store,
    /** The work in the store is the first engineer's; the others begin without any. */
    storeOf(userId?: string) {
      if (!userId || userId === store.engineers[0].id) return store;
      if (!newcomers.has(userId)) newcomers.set(userId, createNewcomerStore(store));
      return newcomers.get(userId)!;
    },
    reset() {
      newcomers.clear();
      Object.assign(store, createStore(clock.now(), volume));
      Object.assign(world.flags, defaultFlags);
      Object.assign(world.received, createReceived());
      world.faults.allow();
    },
  };
  return world;
}

/** The same accounts, but only private customers to come, and nothing done yet. */
function createNewcomerStore(store: Store): Store {
  const { partners, jobTypes, counters, weeklySlots } = store;
  return Object.assign(Object.create(store), {
    partners: structuredClone(partners.filter(({ slug }) => slug === 'private')),
    jobTypes: structuredClone(jobTypes),
    counters: counters.map((counter) => ({ ...counter, nextNumber: 1 })),
    weeklySlots: structuredClone(weeklySlots),
    datedSlots: [],
    customers: [],
    jobs: [],
    visits: [],
    invoices: [],
    quotes: [],
    certificates: [],
    notifications: [],
  } satisfies Partial<Store>);
}

/** What the resolvers get for an operation of this engineer. */
export function createContext(world: World, baseUrl: string, userId?: string): Context {
  const url = (path: string) => baseUrl + path;
  return {
    store: world.storeOf(userId),
    now: world.clock.now,
    userId,
    appUrl: world.appUrl,
    url,
    uploadTarget: (key) => world.files.uploadTarget(key, url),
    deleteFiles: world.files.remove,
    pdfUrl: (kind, id) => url(`/pdf/${userId}/${kind}/${id}`),
    openPdfUrl: (kind, id) => url(`/pdf/${userId}/${kind}/${id}.pdf`),
  };
}

/** The gateway's time: the real one, or one that goes on from a moment that a test has set. */
function createClock(day?: string) {
  let ahead = 0;
  const clock = {
    now: () => new Date(Date.now() + ahead),
    /** "2026-03-14" is that day at nine in the morning. Without a day the real time is back. */
    setDay(day?: string) {
      const moment = day?.length === 10 ? `${day}T09:00:00` : day;
      ahead = moment ? new Date(moment).getTime() - Date.now() : 0;
    },
  };
  clock.setDay(day);
  return clock;
}

/** What the app has sent, for tests to read. */
function createReceived() {
  return {
    /** In the order of their arrival; a batch's operations share their `request`. */
    operations: [] as {
      request: number;
      name: string;
      variables: Record<string, any>;
      errors: string[];
    }[],
    /** Events of the error reporter. */
    errors: [] as Record<string, any>[],
    /** Calls of the analytics client: tracked events, screens, identifications. */
    analytics: [] as Record<string, any>[],
  };
}
