import { now } from './clock';
import type { Breadcrumb } from './errorReporter';
import type { NamedError } from './errors';

const BREADCRUMBS_KEPT = 100;

let project: { address: string; build: object } | undefined;
let user: Record<string, unknown> | null = null;
const tags: Record<string, string> = {};
const breadcrumbs: object[] = [];

/** The service's own browser client weighs more than a screen of ours, and one request says it all. */
export const errorReporter: typeof import('./errorReporter').errorReporter = {
  start({ dsn, tunnel, ...build }) {
    if (!dsn) return;
    project = { address: tunnel ?? envelopeAddress(dsn), build };
    addEventListener('error', ({ error, message }) =>
      errorReporter.captureException(error ?? message),
    );
    addEventListener('unhandledrejection', ({ reason }) => errorReporter.captureException(reason));
  },
  captureException(error) {
    const { extra, tags: own } = (error ?? {}) as Partial<NamedError>;
    const values = causes(error).map((cause) =>
      cause instanceof Error
        ? { type: cause.name, value: cause.message }
        : { type: 'Error', value: String(cause) },
    );
    void send({
      level: 'error',
      exception: { values },
      extra: { ...extra, stack: error instanceof Error ? error.stack : undefined },
      tags: { ...tags, ...own },
    });
  },
  captureMessage(message) {
    void send({ level: 'info', message, tags });
  },
  addBreadcrumb(crumb: Breadcrumb) {
    breadcrumbs.push({ timestamp: now().getTime() / 1000, ...crumb });
    breadcrumbs.splice(0, breadcrumbs.length - BREADCRUMBS_KEPT);
  },
  setUser(next) {
    user = next;
  },
  setTag(key, value) {
    tags[key] = value;
  },
};

export const crashNatively: typeof import('./errorReporter').crashNatively = undefined;

function envelopeAddress(dsn: string) {
  const { protocol, username, host, pathname } = new URL(dsn);
  return `${protocol}//${host}/api${pathname}/envelope/?sentry_version=7&sentry_key=${username}`;
}

/** What led to an error, the first cause first: the order that the service reads. */
function causes(error: unknown): unknown[] {
  const cause = error instanceof Error ? error.cause : undefined;
  return cause === undefined ? [error] : [...causes(cause), error];
}

/** An error that can't be reported is no reason for another one. */
async function send(event: object) {
  if (!project) return;
  try {
    const id = crypto.randomUUID().replaceAll('-', '');
    const sentAt = now().toISOString();
    const build = { platform: 'javascript', ...project.build };
    const envelope = [
      { event_id: id, sent_at: sentAt },
      { type: 'event' },
      { event_id: id, timestamp: sentAt, ...build, user, breadcrumbs, ...event },
    ];
    const body = envelope.map((part) => JSON.stringify(part)).join('\n');
    await fetch(project.address, { method: 'POST', body });
  } catch {}
}
