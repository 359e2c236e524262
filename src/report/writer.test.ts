import { ApolloClient, ApolloLink } from '@apollo/client';
import { from } from 'rxjs';
import { expect, test } from 'vitest';
import { JobSheetReportDocument } from '@/api/generated/JobSheetReport';
import { createInMemoryCache } from '@/core/data/cache';
import { lateAnswersLink } from '@/core/data/lateAnswers';
import { setSection, type Report } from './sheet/report';
import { findSubmitted, getReportWriter, SheetMissingError } from './writer';

type Fault = 'refuse' | 'lose request' | 'lose answer' | 'cut connection';

/** A gateway with one job sheet, whose next writes go wrong as listed, and a phone that has loaded it. */
async function open(...faults: (Fault | undefined)[]) {
  const gateway = {
    sheetId: 's1',
    report: { sections: {} } as Report,
    isDown: false,
    sent: [] as string[],
  };
  /** Holds back the next answer until it is let go. */
  let held: Promise<void> | undefined;

  async function answer({ operationName = '', operationType, variables }: ApolloLink.Operation) {
    gateway.sent.push(operationName);
    if (gateway.isDown) throw new TypeError('Network request failed');
    const fault = operationType === 'mutation' ? faults.shift() : undefined;
    if (fault === 'refuse') return { data: null, errors: [{ message: 'No' }] };
    if (fault === 'lose request') throw new TypeError('Network request failed');
    if (operationType === 'mutation') gateway.report = JSON.parse(JSON.stringify(variables.report));
    gateway.isDown = fault === 'cut connection';
    if (gateway.isDown || fault === 'lose answer') throw new TypeError('Network request failed');
    const jobSheet =
      variables.id === gateway.sheetId
        ? { __typename: 'JobSheet', id: 's1', submittedAt: null, report: gateway.report }
        : null;
    const wait = held;
    held = undefined;
    await wait;
    return { data: operationType === 'mutation' ? { setJobSheetReport: jobSheet } : { jobSheet } };
  }

  const client = new ApolloClient({
    cache: createInMemoryCache(),
    link: ApolloLink.from([
      lateAnswersLink,
      new ApolloLink((operation) => from(answer(operation))),
    ]),
  });
  const load = () =>
    client.query({
      query: JobSheetReportDocument,
      variables: { id: 's1' },
      fetchPolicy: 'network-only',
    });
  await load();
  const { write, whenThrough } = getReportWriter(client);
  return {
    client,
    gateway,
    load,
    whenThrough,
    /** Fills in a section; says how that went. */
    save: (name: string) =>
      write('s1', (report) => setSection(report, name, {})).then(
        () => 'saved',
        () => 'failed',
      ),
    stored: () => Object.keys(gateway.report.sections),
    shown: () => {
      const query = { query: JobSheetReportDocument, variables: { id: 's1' } };
      return Object.keys(client.readQuery(query)?.jobSheet?.report.sections);
    },
    holdAnswer() {
      let letGo = () => {};
      held = new Promise((resolve) => (letGo = resolve));
      return letGo;
    },
  };
}

test.each<[string, (Fault | undefined)[], string[], string[]]>([
  ['all is well', [], ['saved', 'saved'], ['fault', 'checks']],
  ['the first is refused', ['refuse'], ['failed', 'saved'], ['checks']],
  ['the first gets lost on its way', ['lose request'], ['saved', 'saved'], ['fault', 'checks']],
  ['its answer gets lost', ['lose answer'], ['saved', 'saved'], ['fault', 'checks']],
  ['the second fails', [undefined, 'refuse'], ['saved', 'failed'], ['fault']],
])('two sections saved at once, and %s', async (_, faults, outcomes, sections) => {
  const { save, whenThrough, stored, shown } = await open(...faults);
  const first = save('fault');
  // Whoever submits the sheet now waits for the second, too.
  const finished = whenThrough('s1');
  const saves = [first, save('checks')];
  await finished;
  expect(stored()).toEqual(sections);
  expect(await Promise.all(saves)).toEqual(outcomes);
  expect(shown()).toEqual(sections);
});

test('a submission gets what is stored by then, and what is saved meanwhile waits for it', async () => {
  const { client, gateway, save } = await open();
  gateway.report = setSection(gateway.report, 'ofAnotherPhone', {});
  const submission = getReportWriter(client).hold('s1', async ({ sections }) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    gateway.sent.push('SubmitJobSheet');
    return Object.keys(sections);
  });
  expect(await save('fault')).toBe('saved');
  expect(await submission).toEqual(['ofAnotherPhone']);
  const [, ...sent] = gateway.sent;
  expect(sent).toEqual(['JobSheetReport', 'SubmitJobSheet', 'JobSheetReport', 'SetJobSheetReport']);
});

test('a sheet that was taken away is never written', async () => {
  const { client, gateway } = await open();
  gateway.sheetId = 'another';
  const write = getReportWriter(client).write('s1', (report) => report);
  await expect(write).rejects.toThrow(SheetMissingError);
  expect(gateway.sent).toEqual(['JobSheetReport', 'JobSheetReport']);
});

test.each([
  ['save', []],
  ['save without an answer', ['lose answer'] as const],
])(
  'a report that was asked for before a %s and comes after it changes nothing',
  async (_, faults) => {
    const { save, load, holdAnswer, stored, shown } = await open(...faults);
    const letGo = holdAnswer();
    const late = load();
    await save('fault');
    letGo();
    await late;
    expect(shown()).toEqual(['fault']);
    await save('checks');
    expect(stored()).toEqual(['fault', 'checks']);
  },
);

test('when nobody knows whether a save got through, the next one asks first', async () => {
  const { save, gateway, stored } = await open('cut connection');
  expect(await save('fault')).toBe('failed');
  expect(await save('checks')).toBe('failed');
  gateway.isDown = false;
  expect(await save('checks')).toBe('saved');
  expect(stored()).toEqual(['fault', 'checks']);
});

test.each([
  ['2026-02-05T10:00:00Z', undefined, true],
  ['2026-02-05T10:00:00Z', '2026-02-05T10:00:00Z', false],
  [null, undefined, false],
])('submitted at %s, before at %s: found %s', async (submittedAt, before, isFound) => {
  const jobSheet = { __typename: 'JobSheet', id: 's1', report: {}, submittedAt, definition: null };
  const client = new ApolloClient({
    cache: createInMemoryCache(),
    link: new ApolloLink(() => from([{ data: { jobSheet } }])),
  });
  const found = await findSubmitted('s1', client, before);
  expect(found?.submitJobSheet?.submittedAt).toBe(isFound ? submittedAt : undefined);
});
