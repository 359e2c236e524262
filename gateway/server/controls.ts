import { fillJobSheet } from '../sample/progress';
import { findById } from '../subjects/context';
import { createLoginLink } from '../subjects/session';
import type { World } from './world';

/** What tests can do with the gateway, and the front page by HTTP. */
export function createControls(world: World) {
  const { store, clock, flags } = world;
  const { delay, refuse, drop, allow } = world.faults;

  return {
    /** Fills the store anew and takes back every other setting but the day. */
    reset: () => world.reset(),
    /** Moves the gateway's time and leaves the store as it is. */
    setDay: clock.setDay,
    setFlags: (changes: Record<string, boolean>) => void Object.assign(flags, changes),
    /** As if the flag service knew none: the app takes its own defaults. */
    forgetFlags() {
      for (const key of Object.keys(flags)) delete flags[key];
    },

    delay,
    refuse,
    drop,
    allow,

    /** A link that signs an engineer in: the sample one, when no address is given. */
    loginLink(emailAddress = store.engineers[0].emailAddress, lifetimeInSeconds?: number) {
      const engineer = store.engineers.find((each) => each.emailAddress === emailAddress);
      if (!engineer) throw new Error(`No engineer has the address ${emailAddress}`);
      return createLoginLink(engineer, { appUrl: world.appUrl, now: clock.now }, lifetimeInSeconds);
    },
    setAccessTokenLifetime(seconds: number) {
      store.sessions.accessLifetimeInSeconds = seconds;
    },
    /** Every access token is refused; a refresh helps. */
    expireAccessTokens() {
      store.sessions.generations.access++;
    },
    /** Refresh tokens are refused as well: who is signed in is signed out. */
    endSessions() {
      store.sessions.generations.access++;
      store.sessions.generations.refresh++;
    },
    /** Fills the sheet of a partner's job wholly or by half, and sends nothing. */
    fillJobSheet(jobId: string, progress: 'filled' | 'half') {
      fillJobSheet(findById(store.jobs, jobId, 'Job'), progress, clock.now());
    },
    /** As if the engineer had gone through the accounting service's pages. */
    linkQuickBooks(userId = store.engineers[0].id) {
      findById(store.engineers, userId, 'Engineer').isQuickBooksConnected = true;
    },
    /** New terms: whoever has not accepted them gets a 403 for everything else. */
    publishTerms() {
      store.terms = { id: `${store.terms.id}-new`, isEnforced: true };
    },
  };
}

export type Controls = ReturnType<typeof createControls>;
