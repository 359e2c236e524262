import type { ExecutionResult } from 'graphql';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { subjects } from '../subjects';
import { refusal } from '../subjects/context';
import { hasAcceptedLatestTerms } from '../subjects/profile';
import { findSignedIn, publicMutations } from '../subjects/session';
import { createExecutor, type Operation } from './execute';
import { toError } from './faults';
import { breakOff, readBearer, readBody, sendJson } from './http';
import { createContext, type World } from './world';

const execute = createExecutor(subjects, publicMutations);

/** What the app needs to ask for the terms. */
const allowedWithoutTerms = ['AppConfiguration', 'TradespersonDetails', 'GiveConsent'];

/** Answers one operation, or a batch with one answer for each. */
export async function answerOperations(
  world: World,
  baseUrl: string,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const { faults, received } = world;
  const body: Operation | Operation[] = JSON.parse((await readBody(request)).toString());
  const operations = [body].flat();
  const names = operations.map(nameOf);
  const number = (received.operations.at(-1)?.request ?? 0) + 1;

  await wait(faults.delayOf(names));
  // Whoever gave up a hanging connection never got through.
  if (response.destroyed) return;
  const refusals = names.map(faults.takeRefusal);
  const status = refusals.find((each) => each?.status !== undefined)?.status;
  if (status === 0) return breakOff(response);
  if (status) return sendJson(response, { errors: [{ message: 'Refused for a test' }] }, status);

  const results: ExecutionResult[] = [];
  for (const [index, operation] of operations.entries()) {
    const refused = refusals[index];
    const result = refused
      ? { errors: [toError(refused)] }
      : await answer(world, baseUrl, operation, readBearer(request));
    results.push(result);
    received.operations.push({
      request: number,
      name: names[index],
      variables: operation.variables ?? {},
      errors: result.errors?.map(({ message }) => message) ?? [],
    });
  }

  if (faults.takeDrop(names)) return breakOff(response);
  sendJson(response, Array.isArray(body) ? results : results[0]);
}

function answer(world: World, baseUrl: string, operation: Operation, accessToken: string) {
  const engineer = findSignedIn(accessToken, world.store, world.clock.now());
  if (
    engineer &&
    world.store.terms.isEnforced &&
    !hasAcceptedLatestTerms(engineer, world.store) &&
    !allowedWithoutTerms.includes(nameOf(operation))
  ) {
    const error = refusal('Accept the latest terms first', { code: 'FORBIDDEN', status: 403 });
    return { errors: [error] };
  }
  return execute(operation, createContext(world, baseUrl, engineer?.id));
}

const nameOf = ({ operationName, query }: Operation) =>
  operationName ?? /(?:query|mutation)\s+(\w+)/.exec(query)?.[1] ?? '';
