const FLUSH_AFTER_MS = 30_000;
const FLUSH_AT = 20;
const KEPT_AT_MOST = 1000;
/** The service takes no more in one request. */
const BATCH_SIZE = 100;

/** Sends events in batches. `send` answers with the HTTP status; what can't be sent now goes later. */
export function createEventQueue(send: (batch: object[]) => Promise<number>) {
  let waiting: object[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let sending: Promise<void> = Promise.resolve();

  function add(event: object) {
    waiting.push(event);
    if (waiting.length % FLUSH_AT === 0) flushQuietly();
    else flushLater();
  }

  function flushLater() {
    timer ??= setTimeout(flushQuietly, FLUSH_AFTER_MS);
  }

  const flushQuietly = () => void flush().catch(() => {});

  /** Sends everything now, and fails when that fails. */
  function flush() {
    // One after the other: what a failing request gives back belongs to the next.
    sending = sending.catch(() => {}).then(sendAll);
    return sending;
  }

  async function sendAll() {
    clearTimeout(timer);
    timer = undefined;
    while (waiting.length > 0) await sendBatch(waiting.splice(0, BATCH_SIZE));
  }

  async function sendBatch(batch: object[]) {
    const status = await send(batch).catch(() => 0);
    if (status >= 200 && status < 300) return;

    // What the service refuses once, it refuses again.
    const isRefused = status >= 400 && status < 500 && status !== 429;
    if (!isRefused) waiting = [...batch, ...waiting].slice(-KEPT_AT_MOST);
    if (waiting.length > 0) flushLater();
    throw new Error(`Events could not be sent: ${status || 'no connection'}`);
  }

  return { add, flush };
}
