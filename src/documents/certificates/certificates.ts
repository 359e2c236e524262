import type { ApolloClient } from '@apollo/client';
import { CreateRecordDocument } from '@/api/generated/CreateRecord';
import { DeleteRecordDocument } from '@/api/generated/DeleteRecord';
import { GenerateRecordPdfDocument } from '@/api/generated/GenerateRecordPdf';
import { GetRecordDocument } from '@/api/generated/GetRecord';
import { GetRecordDefinitionDocument } from '@/api/generated/GetRecordDefinition';
import { GetRecordsV2Document } from '@/api/generated/GetRecordsV2';
import { MarkRecordAsSentDocument } from '@/api/generated/MarkRecordAsSent';
import { UpdateRecordDocument } from '@/api/generated/UpdateRecord';
import {
  RecordOrderBy,
  type RecordDetailsScreenRecordWithDefinitionFragment,
  type RecordInput,
} from '@/api/types';
import { fetchNow } from '@/core/data/refetch';
import { isSame } from '@/core/drafts/rebase';
import type { Before } from '@/core/drafts/unanswered';
import { formatISODay } from '@/core/time/dates';
import { isVersionCompatible, thisBuild } from '@/core/version/appVersion';
import { nullify } from '@/core/writes/nullify';
import { randomUUID } from '@/device/randomUUID';
import { addDefaults } from '@/report/sheet/onePageSection';
import { getJobSheetReport } from '@/report/sheet/report';
import { sendPicture, withSentPictures } from '@/report/uploads/uploadImage';
import { mutation, pdfMutation, query, type DocumentDescription } from '../description';
import { toDocumentForm } from '../fill';
import { trackCertificatePreviewed } from './certificateEvents';
import { getDateOfNextCheck, type RecordData } from './recordData';

export type Certificate = RecordDetailsScreenRecordWithDefinitionFragment;

export const certificates: DocumentDescription<Certificate, RecordData, RecordInput> = {
  name: 'records',
  typename: 'ZervioRecord',
  word: 'certificate',

  get: query(GetRecordDocument, 'record'),
  create: mutation(CreateRecordDocument, 'createRecord'),
  update: mutation(UpdateRecordDocument, 'updateRecord'),
  remove: mutation(DeleteRecordDocument, 'deleteRecord'),
  markAsSent: mutation(MarkRecordAsSentDocument, 'markRecordAsSent'),
  pdf: pdfMutation(GenerateRecordPdfDocument, 'generateRecordPdf', 'recordUrl'),
  stale: ['GetRecordsV2', 'GetRecords', 'GetRecordStats', 'JobInfo', 'JobInfoNew'],

  openDetails: (navigation, recordId) => navigation.navigate('RecordDetails', { recordId }),
  openEditor: (navigation, recordId) => navigation.navigate('EditRecord', { recordId }),
  toJobPick: (recordId) => ({ name: 'link-job-to-record', params: { recordId } }),

  toForm: (record) => ({
    ...toDocumentForm(record),
    recordType: record.recordType ?? '',
    dateOfCheck: record.dateOfCheck ?? '',
    dateOfNextCheck: record.dateOfNextCheck,
    dateOfReminder: record.dateOfReminder,
    detailsOfWorkDone: record.detailsOfWorkDone,
    detailsOfWorkRequired: record.detailsOfWorkRequired,
    receiverName: record.receiverName,
    receiverType: record.receiverType,
    receiverSignatureDate: record.receiverSignatureDate,
    signature: record.receiverSignatureUrl,
    storedSignature: record.receiverSignatureUrl,
    report: getJobSheetReport({ report: record.report }),
    definitionId: record.definition?.id ?? '',
  }),
  toInput(written) {
    const { signature, storedSignature, opened: _, ...form } = written;
    if (isSame(signature, storedSignature)) return nullify(form);
    // A picture was sent ahead: by now it is an address.
    const receiverSignatureUrl = typeof signature === 'string' ? signature : null;
    return nullify({ ...form, receiverSignatureUrl });
  },
  findProblem: ({ contactId }) => (contactId ? undefined : 'You must select a Contact'),
  async prepare(form, client, id) {
    const { definitionId, report } = id ? form : await addDefinition(form, client);
    const changes: Partial<RecordData> = {
      definitionId,
      report: await withSentPictures(client, report),
      // What is made of a deleted one's form has no signature yet.
      ...(!id && { storedSignature: undefined }),
    };
    if (!form.signature || typeof form.signature === 'string') return changes;
    const signature = await sendPicture(client, 'certificateSignature', form.signature, id);
    return { ...changes, signature };
  },
  findMade,
  toContent,
  trackPreviewed: (id, record, client) => void trackCertificatePreviewed(record ?? { id }, client),

  shouldHaveSameJobAndContactAddress: ({ recordType }) => recordType === 'homeowner_gas_safety',
  isForAddress: true,
  forgetCustomer: () => ({
    detailsOfWorkDone: '',
    detailsOfWorkRequired: '',
    receiverName: undefined,
    receiverType: undefined,
    receiverSignatureDate: undefined,
    signature: undefined,
    report: { sections: {} },
    opened: undefined,
  }),
  date: 'dateOfCheck',
  moveTo({ dateOfCheck, dateOfNextCheck }, day) {
    const checkedOn = formatISODay(day);
    const isUsual = dateOfNextCheck === getDateOfNextCheck(dateOfCheck);
    return {
      dateOfCheck: checkedOn,
      dateOfNextCheck: isUsual ? getDateOfNextCheck(checkedOn) : dateOfNextCheck,
    };
  },
  isOfItsDay: ({ report, opened, receiverSignatureDate, ...form }) =>
    Boolean(
      opened || form.detailsOfWorkDone || form.detailsOfWorkRequired || receiverSignatureDate,
    ) || Object.keys(report.sections).length > 0,

  texts: {
    created: 'Certificate created',
    notCreated: 'Failed to create certificate',
    updated: 'Changes saved',
    notUpdated: 'Failed to update record',
    deleted: 'Certificate deleted',
    notDeleted: 'Failed to delete the certificate',
    notPreviewed: 'An error occurred while trying to preview this certificate',
    notLoaded: 'Failed to load record',
    deletion: {
      title: 'Delete Certificate',
      message: 'Are you sure you want to delete this certificate?',
      no: 'Keep',
      yes: 'Delete',
      isFinal: true,
    },
  },
};

/** Without its definition a certificate could never hold appliances or checks: saving waits for it. */
async function addDefinition({ recordType, report }: RecordData, client: ApolloClient) {
  const { data } = await client.query({
    query: GetRecordDefinitionDocument,
    variables: { recordType },
  });
  const definition = data?.recordDefinition;
  if (!definition) throw new Error(`There is no definition for ${recordType}`);
  const isKnown = isVersionCompatible(thisBuild.version, definition);
  return {
    definitionId: definition.id,
    report: isKnown ? addDefaults(report, definition, randomUUID) : report,
  };
}

type Written = RecordData | RecordInput;

/** A landlord may get several on one day, and where no address was picked their notes alone tell them apart. */
function toContent(written: Written) {
  const { contactId, recordType, jobAddressId, detailsOfWorkDone, detailsOfWorkRequired } = written;
  return { contactId, recordType, jobAddressId, detailsOfWorkDone, detailsOfWorkRequired };
}

const toAnswers = (written: Written) => ({
  ...toContent(written),
  jobId: written.jobId,
  receiverName: written.receiverName,
  report: written.report,
});

/** The customer's new certificate of that day with the same answers. */
async function findMade(input: RecordInput, before: Before, client: ApolloClient) {
  const { contactId, recordType, dateOfCheck } = input;
  const asked = {
    filter: { contactId, recordType },
    orderBy: RecordOrderBy.CheckedDesc,
    paging: { page: 1, pageSize: 50 },
  };
  const data = await fetchNow(client, GetRecordsV2Document, asked, 'no-cache');
  const toDay = (date?: string | null) => date?.slice(0, 10);
  for (const listed of data?.tradesperson?.recordsV2?.results ?? []) {
    if (before.knew(listed) || toDay(listed.dateOfCheck) !== toDay(dateOfCheck)) continue;
    // The list hasn't all that is on it.
    const stored = await fetchNow(client, GetRecordDocument, { id: listed.id }, 'no-cache');
    const made = stored?.tradesperson?.record;
    if (made && isSame(toAnswers(certificates.toForm(made)), toAnswers(input))) return made;
  }
  return undefined;
}
