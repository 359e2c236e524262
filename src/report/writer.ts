import { makeVar, type ApolloClient, type ErrorLike } from '@apollo/client';
import { equal } from '@wry/equality';
import { JobSheetDetailsDocument } from '@/api/generated/JobSheetDetails';
import { JobSheetReportDocument } from '@/api/generated/JobSheetReport';
import { SetJobSheetReportDocument } from '@/api/generated/SetJobSheetReport';
import type { SubmitJobSheet } from '@/api/types';
import { EmptyAnswerError, isUnanswered } from '@/core/data/gatewayErrors';
import { noteWritten } from '@/core/data/lateAnswers';
import { fetchNow, refetchActive } from '@/core/data/refetch';
import { inTime, isLate } from '@/core/writes/inTime';
import { inTurn, whenWritten } from '@/core/writes/turns';
import { now } from '@/device/clock';
import { createErrorClass } from '@/device/errors';
import { getJobSheetReport, type Report } from './sheet/report';

/** The gateway has no such sheet, or no longer: its job was taken away. */
export const SheetMissingError = createErrorClass('SheetMissingError');

/** The report that a write started from, and the one that is stored now. */
export type Written = { before: Report; report: Report };

/** What to store in place of a report; nothing when it is to stay as it is. */
type Change = (report: Report, submittedAt?: string | null) => Report | undefined;

type ReportWriter = ReturnType<typeof createReportWriter>;

/**
 * The only one who sends the reports of job sheets. The gateway takes them whole, so each change waits
 * until the one before is through, and starts from what is stored then.
 */
function createReportWriter(client: ApolloClient) {
  /** Sheets that are being submitted. */
  const held = makeVar<readonly string[]>([]);

  const fetchSheet = async (id: string, startedAt: Date) =>
    (await inTime(fetchNow(client, JobSheetReportDocument, { id }), startedAt))?.jobSheet;

  /** The partner, or another device of the engineer, may have changed it since it was loaded. */
  async function load(id: string, startedAt = now()) {
    const jobSheet = await fetchSheet(id, startedAt);
    if (jobSheet) return jobSheet;
    // The pages of its job close.
    refetchActive(client, ['JobDetails']).catch(() => {});
    throw new SheetMissingError(id);
  }

  async function send(id: string, change: Change): Promise<Written | undefined> {
    const startedAt = now();
    const jobSheet = await load(id, startedAt);
    const before = getJobSheetReport(jobSheet);
    const report = change(before, jobSheet.submittedAt);
    if (!report) return undefined;
    const variables = { id, report };
    for (let tries = 3; ; tries--) {
      try {
        const { data } = await client.mutate({ mutation: SetJobSheetReportDocument, variables });
        if (!data?.setJobSheetReport) throw new EmptyAnswerError('SetJobSheetReport');
        break;
      } catch (error) {
        if (!isUnanswered(error as ErrorLike)) throw error;
        const stored = await fetchSheet(id, startedAt).catch(() => undefined);
        if (equal(stored?.report, asSent(report))) {
          noteWritten(stored);
          break;
        }
        // Sent again over what somebody else has stored since, it would bring back all that was there before.
        if (tries === 1 || isLate(startedAt) || !equal(stored?.report, jobSheet.report))
          throw error;
      }
    }
    return { before, report };
  }

  /** Waits until nothing is on its way any more, whether it worked or not. */
  const whenThrough = (sheetId: string) => whenWritten(toReportOf(sheetId));

  /** Rejects when the change isn't stored. What waits behind it goes out all the same. */
  const write = (sheetId: string, change: Change) =>
    inTurn(toReportOf(sheetId), () => send(sheetId, change));

  /**
   * For a submission, which gets what is stored. All else waits for it: a sheet neither changes while it is
   * submitted nor goes out twice.
   */
  function hold<Answer>(sheetId: string, submit: (stored: Report) => Promise<Answer>) {
    const submission = inTurn(toReportOf(sheetId), async () =>
      submit(getJobSheetReport(await load(sheetId))),
    );
    held([...held(), sheetId]);
    const release = () => void held(held().filter((id) => id !== sheetId));
    submission.then(release, release);
    return submission;
  }

  return { write, whenThrough, hold, held };
}

/** Not the sheet's own line: "Submit" holds this one while it writes to the sheet, and would wait for itself. */
const toReportOf = (sheetId: string) => `report/${sheetId}`;

/** Without the keys that JSON leaves out. */
const asSent = (report: Report): unknown => JSON.parse(JSON.stringify(report));

const writers = new WeakMap<ApolloClient, ReportWriter>();

/** All screens of one user share it. */
export function getReportWriter(client: ApolloClient) {
  const writer = writers.get(client) ?? createReportWriter(client);
  writers.set(client, writer);
  return writer;
}

/**
 * Whether a sheet has been submitted after all, when the answer to "Submit" got lost: as the answer
 * would have said it. A sheet that can be submitted again names the time it had before.
 */
export async function findSubmitted(
  id: string,
  client: ApolloClient,
  before?: string | null,
): Promise<SubmitJobSheet | undefined> {
  const data = await fetchNow(client, JobSheetDetailsDocument, { id });
  const submittedAt = data?.jobSheet?.submittedAt;
  if (!submittedAt || submittedAt === before) return undefined;
  return { submitJobSheet: { __typename: 'JobSheet', id, submittedAt } };
}
