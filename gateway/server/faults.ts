import { GraphQLError } from 'graphql';
import type { ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { breakOff } from './http';

/**
 * How to refuse an operation. A `status` is an HTTP answer and hits the whole
 * request, and 0 breaks the connection before anything is done; the rest makes
 * a GraphQL error and leaves the batch's other operations alone.
 */
export type Refusal = {
  status?: number;
  code?: string;
  message?: string;
  /** Status and body of the service behind the gateway. */
  responseStatus?: number;
  responseBody?: Record<string, unknown>;
  /** How often; always, when left out. */
  times?: number;
};

type Faults = ReturnType<typeof createFaults>;

/**
 * Faults that a test or the front page asked for, by operation name. `Upload`
 * names every file sent to the file store, `Pdf` the way to a document's PDF.
 */
export function createFaults() {
  const delays = new Map<string, number>();
  const refusals = new Map<string, Refusal>();
  const drops = new Map<string, number>();

  return {
    delay: (operation: string, milliseconds: number) => void delays.set(operation, milliseconds),
    refuse: (operation: string, refusal: Refusal = {}) =>
      void refusals.set(operation, { ...refusal }),
    /** Does the work, but loses the answer. */
    drop: (operation: string, times = 1) => void drops.set(operation, times),
    /** Ends the faults of one operation, or all. */
    allow(operation?: string) {
      for (const faults of [delays, refusals, drops]) {
        if (operation) faults.delete(operation);
        else faults.clear();
      }
    },

    delayOf: (operations: string[]) =>
      Math.max(0, ...operations.map((each) => delays.get(each) ?? 0)),
    takeDrop(operations: string[]) {
      const dropped = operations.find((each) => drops.get(each));
      if (dropped) drops.set(dropped, drops.get(dropped)! - 1);
      return Boolean(dropped);
    },
    takeRefusal(operation: string) {
      const refusal = refusals.get(operation);
      if (refusal?.times !== undefined && refusal.times-- <= 0) return undefined;
      return refusal;
    },
  };
}

export const toError = ({ message, code, responseStatus, responseBody }: Refusal) =>
  new GraphQLError(message ?? 'Refused for a test', {
    extensions: {
      code: code ?? 'INTERNAL_SERVER_ERROR',
      ...(responseStatus && { response: { status: responseStatus, body: responseBody ?? {} } }),
    },
  });

type Answer = { status: number; location?: string };

/** Answers a request that is no operation, with the faults that its name has. */
export async function answerWithFaults(
  faults: Faults,
  name: 'Upload' | 'Pdf',
  response: ServerResponse,
  answer: () => Answer | Promise<Answer>,
) {
  await wait(faults.delayOf([name]));
  const refusal = faults.takeRefusal(name);
  if (refusal?.status === 0) return breakOff(response);
  if (refusal) return response.writeHead(refusal.status ?? 500).end();

  const { status, location } = await answer();
  if (faults.takeDrop([name])) return breakOff(response);
  response.writeHead(status, location ? { location } : {}).end();
}
