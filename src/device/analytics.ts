import { now } from './clock';
import { createEventQueue } from './eventQueue';
import { fetchInTime } from './fetchInTime';
import { randomUUID } from './randomUUID';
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
let visitor: Promise<string> | undefined;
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
    visitor = createVisitor();
  },
  /** Sends what waits, now. It fails where that can't be done. */
  async flush() {
    if (!collector) throw new Error('Analytics has no write key');
    await visitor;
    await queue.flush();
  },
};

function add(message: Message) {
  if (!collector || !isOn) return;
  const timestamp = now().toISOString();
  const event = { ...message, userId, messageId: randomUUID(), timestamp };
  // Settled now: by the time that the event is sent, the phone may have another user.
  visitor ??= recallVisitor();
  void visitor.then((anonymousId) => queue.add({ ...event, anonymousId }));
}

async function send(messages: object[]) {
  const { writeKey, address, context } = collector!;
  const batch = messages.map((message) => ({ context, ...message }));
  const { status } = await fetchInTime(address, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ writeKey, batch, sentAt: now().toISOString() }),
  });
  return status;
}

/** Stays the same between two runs, so that a signed-out phone counts as one visitor. */
const recallVisitor = async () =>
  (await storage.read(VISITOR_KEY).catch(() => null)) ?? createVisitor();

async function createVisitor() {
  const id = randomUUID();
  await storage.write(VISITOR_KEY, id).catch(() => {});
  return id;
}
