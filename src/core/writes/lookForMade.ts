import { operationName } from '@/api/doc';
import type { DataClient } from '../data/client';
import { unanswered } from '../drafts/unanswered';
import { inTime } from './inTime';
import { keepFound } from './sendOnce';
import { followSuccess, type Making } from './useWrite';

/**
 * Looks for what was made although its answer got lost: the sooner, the surer, since once it was changed it
 * can't be recognised. What is found is told like an answer in time, and its form becomes that of a stored thing.
 */
export async function lookForMade(makings: Making[], client: DataClient) {
  for (const sent of unanswered.find()) {
    const making = makings.find(({ document }) => operationName(document) === sent.name);
    const { before, answer } = unanswered.getRun(sent);
    if (!making || sent.found || answer) continue;
    const look = making.findMade(sent.variables, before, client);
    const found = await inTime(look).catch(() => null);
    // Meanwhile a "Save" may have found it, too.
    if (client.isStopped || sent.found || !unanswered.has(sent)) continue;
    if (found === undefined) unanswered.noteMissing(sent);
    if (!found) continue;

    keepFound(sent, found, making);
    followSuccess(client, making, found, sent.variables);
  }
}
