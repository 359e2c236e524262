import { operationName } from '@/api/doc';
import type { DataClient } from '../data/client';
import { findDraft } from '../drafts/drawer';
import { adopt, inTime, isFrom } from './sendOnce';
import { unanswered } from './unanswered';
import { followSuccess, type Making } from './useWrite';

/**
 * Looks for what was made although its answer got lost: the sooner, the surer, since once it was changed it
 * can't be recognised. What is found is told like an answer in time, and its form becomes that of a stored thing.
 */
export async function lookForMade(makings: Making[], client: DataClient) {
  for (const sent of unanswered.find()) {
    const making = makings.find(({ document }) => operationName(document) === sent.name);
    const { before, answer, form } = unanswered.getRun(sent);
    if (!making || sent.found || answer) continue;
    const look = making.findMade(sent.variables, before, client);
    const found = await inTime(look).catch(() => undefined);
    // Meanwhile a "Save" may have found it, too.
    if (!found || client.isStopped || !unanswered.has(sent)) continue;

    const draft = (sent.form && findDraft(sent.form.id)) ?? form;
    if (isFrom(draft, sent, making)) adopt(draft!, sent, found, making);
    unanswered.change(sent, { found, form: undefined });
    followSuccess(client, making, found, sent.variables);
  }
}
