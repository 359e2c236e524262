import { randomUUID } from 'expo-crypto';
import { now } from './clock';
import { createEventQueue } from './eventQueue';
import { storage } from './storage';

const VISITOR_KEY = 'analyticsVisitor';

type Message = {
  type: string;
  event?: string;
  name?: string;
  properties?: object;
  traits?: object;
};
type Collector = { writeKey: string; address: string; context: object };

let collector: Collector | undefined;
let isOn = true;
let userId: string | undefined;
const queue = createEventQueue(send);

/** Collects what the engineer does. Without a write key nothing is kept or sent. */
export const analytics = {
  start(to: Collector) {
    collector = to;
  },
  /** Off, it forgets what it is told. */
  setEnabled(enabled: boolean) {
    isOn = enabled;
  },
  track: (event: string, properties?: object) => add({ type: 'track', event, properties }),
  screen: (name: string, properties?: object) => add({ type: 'screen', name, properties }),
  identify(id: string, traits?: object) {
    userId = id;
    add({ type: 'identify', traits });
  },
  /** The next user of this phone is somebody else. */
  reset() {
    if (!userId) return;
    userId = undefined;
    storage.remove(VISITOR_KEY).catch(() => {});
  },
  /** Sends what waits, now. It fails where that can't be done. */
  async flush() {
    if (!collector) throw new Error('Analytics has no write key');
    await queue.flush();
  },
};

function add(message: Message) {
  if (!collector || !isOn) return;
  const timestamp = now().toISOString();
  queue.add({ ...message, userId, messageId: randomUUID(), timestamp });
}

async function send(messages: object[]) {
  const { writeKey, address, context } = collector!;
  const anonymousId = await getVisitor();
  const batch = messages.map((message) => ({ anonymousId, context, ...message }));
  const { status } = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ writeKey, batch, sentAt: now().toISOString() }),
  });
  return status;
}

/** Stays the same between two runs, so that a signed-out phone counts as one visitor. */
async function getVisitor() {
  const kept = await storage.read(VISITOR_KEY).catch(() => null);
  if (kept) return kept;
  const fresh = randomUUID();
  await storage.write(VISITOR_KEY, fresh).catch(() => {});
  return fresh;
}
