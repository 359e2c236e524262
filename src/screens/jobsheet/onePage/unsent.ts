import type { ApolloClient } from '@apollo/client';
import type { DraftStore } from '@/core/drafts/draft';
import { findDrafts, openDraft } from '@/core/drafts/drawer';
import { rebase } from '@/core/drafts/rebase';
import { toClashQuestion } from '@/core/writes/useSettle';
import { ask } from '@/device/ask';
import type { Report, Values } from '@/report/sheet/report';
import { withSentPictures } from '@/report/uploads/uploadImage';
import { getReportWriter } from '@/report/writer';

/** A section that was saved on the page, until the gateway has it. */
export type Unsent = DraftStore<Values>;

/** By the job: what is below a sheet's id goes once that is submitted, and this sheet may be changed afterwards. */
const toStart = (jobId: string) => `onePageSheet/${jobId}/saved/`;

export const findUnsent = (jobId: string): Unsent[] => findDrafts(toStart(jobId));

export const getSectionName = ({ getState }: Unsent) => getState().name.split('/').at(-1)!;

/** Somebody else has changed the same, and the engineer hasn't agreed yet to write over that. */
export const hasClashes = ({ getState }: Unsent) => Boolean(getState().clashes?.length);

/** A section with nothing in it leaves no trace. */
function putSection({ sections, ...report }: Report, name: string, values: Values): Report {
  const { [name]: _, ...others } = sections;
  const isEmpty = Object.keys(values).length === 0;
  return { ...report, sections: isEmpty ? others : { ...sections, [name]: values } };
}

/** What the page shows: the report with all of that on top of it. */
export const withUnsent = (report: Report, drafts: Unsent[]) =>
  drafts.reduce((shown, draft) => {
    const name = getSectionName(draft);
    const { from, values } = draft.getState();
    return putSection(shown, name, rebase(values, from, shown.sections[name] ?? {}));
  }, report);

/** A save may have got through without an answer, and somebody else may have changed the same. */
export function putOnStored({ sections }: Report, drafts: Unsent[]) {
  for (const draft of drafts)
    if (!draft.isSaving()) draft.putOn(sections[getSectionName(draft)] ?? {});
}

type Edit = { owner: string; jobId: string; stored: Report; shown: Report; edited: Report };

/** Keeps what "Save" has made of the sections that the page showed, on top of what is stored. */
export function keepEdited({ owner, jobId, stored, shown, edited }: Edit): Unsent[] {
  const names = Object.keys({ ...shown.sections, ...edited.sections });
  return names
    .filter((name) => shown.sections[name] !== edited.sections[name])
    .map((name) => {
      const from = stored.sections[name] ?? {};
      const draft = openDraft<Values>({ owner, name: toStart(jobId) + name, from });
      draft.update({ values: edited.sections[name] ?? {} });
      return draft;
    });
}

/**
 * Stores sections, and asks about those that somebody else has changed as well: each waits for its own answer
 * alone. Rejects with what went wrong.
 */
export async function sendSections(client: ApolloClient, sheetId: string, drafts: Unsent[]) {
  let last: Promise<unknown> = Promise.resolve();
  const send = (draft: Unsent) =>
    draft.save(async (put) => {
      const name = getSectionName(draft);
      const { values } = draft.getState();
      const ready = await withSentPictures(client, values);
      const write = () =>
        getReportWriter(client).write(sheetId, (report) => {
          // Saved again meanwhile, it goes out with that save.
          if (draft.getState().values !== values) return undefined;
          put(ready);
          const clashes = draft.putOn(report.sections[name] ?? {});
          // A save on its way may have brought it there meanwhile.
          if (clashes.length > 0 || !draft.isChanged()) return undefined;
          const sent = draft.getState().values;
          // Without an answer it may be stored all the same.
          draft.loseAnswer(sent);
          return putSection(report, name, sent);
        });
      // Once one has failed the others wait: without a line each would take 20 seconds.
      return (last = last.then(write));
    });
  const sent = await Promise.allSettled(drafts.map(send));
  const failed = sent.find((each) => each.status === 'rejected');
  if (failed) throw failed.reason;

  const agreed: Unsent[] = [];
  for (const draft of drafts.filter(hasClashes)) {
    const { title, message, no, yes } = toClashQuestion([getSectionName(draft)]);
    const answer = await ask(title, message, [
      { text: no, style: 'cancel' },
      { text: 'Take theirs' },
      { text: yes },
    ]);
    // Another save of it may be on its way: that finds nothing left to send.
    if (answer === 1)
      draft.update({ values: draft.getState().from, tried: undefined, clashes: undefined });
    if (answer !== 2) continue;
    draft.update({ clashes: undefined });
    agreed.push(draft);
  }
  if (agreed.length > 0) await sendSections(client, sheetId, agreed);
}
