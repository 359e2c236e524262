import { randomUUID } from 'node:crypto';
import type {
  MutationCreateRecordArgs,
  MutationUpdateRecordArgs,
  QueryRecordDefinitionArgs,
  RecordFilter,
  RecordInput,
  TradespersonRecordsArgs,
  TradespersonRecordsV2Args,
} from '@/api/types';
import { recordDefinitions } from '../sample/definitions';
import type { Certificate, Store } from '../store';
import { findById, refusal, withFileAddresses, type Context, type Subject } from './context';
import { agrees, sortBy, toConnection, toNumberedPage } from './lists';
import { concerns, getPostcode, readLinks } from './papers';
import { learn } from './skills';

type Id = { id: string };

const findDefinition = (recordType: string) =>
  recordDefinitions.find((definition) => definition.recordType === recordType);

const findRecord = (id: string, { store }: Context) =>
  findById(store.certificates, id, 'Certificate');

const filterRecords = ({ certificates }: Store, filter: RecordFilter | null | undefined) =>
  certificates.filter(
    (record) =>
      !filter ||
      (agrees(filter.draft, !record.sentAt) &&
        agrees(filter.recordType, record.recordType) &&
        concerns(record, filter, record.recordNumber, record.recordType.replaceAll('_', ' '))),
  );

/** The certificate follows the definition of its type, whatever the app has at hand. */
function readInput(input: RecordInput, store: Store) {
  const definition = findDefinition(input.recordType);
  if (!definition) throw refusal(`Unknown type of certificate ${input.recordType}`);
  return { ...readLinks(input, store), definitionId: definition.id };
}

export default {
  Query: {
    recordDefinition: (_, { recordType }: QueryRecordDefinitionArgs) => findDefinition(recordType),
  },
  Tradesperson: {
    record: (_, { id }: Id, { store }) => store.certificates.find((record) => record.id === id),
    records: (_, { filter, paging }: TradespersonRecordsArgs, { store }) =>
      toConnection(filterRecords(store, filter), paging),
    recordsV2: (_, { filter, paging, orderBy }: TradespersonRecordsV2Args, { store }) =>
      toNumberedPage(
        sortBy(filterRecords(store, filter), orderBy, {
          checked: ({ dateOfCheck }) => dateOfCheck,
          postcode: getPostcode,
        }),
        paging,
      ),
  },
  ZervioRecord: {
    jobId: ({ job }: Certificate) => job?.id,
    definition: ({ recordType }: Certificate) => findDefinition(recordType),
    report: ({ report }: Certificate, _, context) => withFileAddresses(report, context),
    receiverSignatureUrl: ({ receiverSignatureUrl }: Certificate, _, context) =>
      withFileAddresses(receiverSignatureUrl ?? null, context),
    tags: ({ recordNumber, recordType, sentAt }: Certificate) => [
      { name: 'record_number', label: recordNumber, style: 'grey' },
      { name: 'record_type', label: recordType.replaceAll('_', ' ').toUpperCase(), style: 'teal' },
      sentAt
        ? { name: 'status', label: 'SENT', style: 'teal' }
        : { name: 'status', label: 'DRAFT', style: 'blue' },
    ],
  },
  Mutation: {
    createRecord(_, { input }: MutationCreateRecordArgs, context) {
      const { store } = context;
      const numbers = store.certificates.map(({ recordNumber }) => Number(recordNumber?.slice(1)));
      const record: Certificate = {
        id: randomUUID(),
        recordNumber: `C${Math.max(1000, ...numbers) + 1}`,
        contact: null,
        job: null,
        ...readInput(input, store),
      };
      store.certificates.push(record);
      learn('create_a_certificate', context);
      return record;
    },
    updateRecord: (_, { id, input }: MutationUpdateRecordArgs, context) =>
      Object.assign(findRecord(id, context), readInput(input, context.store)),
    deleteRecord(_, { id }: Id, context) {
      const record = findRecord(id, context);
      context.store.certificates = context.store.certificates.filter((each) => each !== record);
      return { id };
    },
    markRecordAsSent: (_, { id }: Id, context) =>
      Object.assign(findRecord(id, context), { sentAt: context.now().toISOString() }),
    generateRecordPdf: (_, { id }: Id, context) => ({
      recordUrl: context.pdfUrl('records', findRecord(id, context).id),
    }),
  },
} satisfies Subject;
