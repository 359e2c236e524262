import { useGetRecordDefinition } from '@/api/generated/GetRecordDefinition';
import { useParseQuery, type Query } from '@/api/queryResults';
import type { GetRecordDefinition, RecordDefinitionFragment } from '@/api/types';
import { useDraft } from '@/core/drafts/useDraft';
import { trackEvent } from '@/core/services/analytics';
import { DocumentEditor } from '../editor/DocumentEditor';
import { describeCertificate } from './certificateEvents';
import { CertificateForm } from './CertificateForm';
import { certificates } from './certificates';
import type { RecordData } from './recordData';

type Props = {
  /** The certificate that is edited; without it the form makes a new one. */
  id?: string;
  initial: RecordData;
  /** The questions that a stored one was written with. */
  definition?: Query<RecordDefinitionFragment>;
  /** Where the engineer came from. */
  source?: string;
};

/** The form of a certificate, new or stored. */
export function CertificateEditor({ id, initial, definition, source }: Props) {
  const draft = useDraft(`${certificates.name}/${id ?? 'new'}`, initial, { isNew: !id });
  const { recordType } = draft.value;
  const newest = useParseQuery(
    useGetRecordDefinition({ variables: { recordType }, skip: Boolean(definition) }),
    readDefinition,
  );
  const look = id
    ? { testID: 'edit-record-screen', deletion: 'Delete Certificate' }
    : { testID: 'create-certificate-screen', scrollTestID: 'create-new-certificate-view' };
  return (
    <DocumentEditor
      // When an earlier draft is continued, nothing of the one before stays.
      key={draft.id}
      {...look}
      kind={certificates}
      id={id}
      title="Certificate"
      saveTestID="save"
      draft={draft}
      withAddresses
      track={(saved) => {
        if (!id) trackEvent('Record creation completed', describeCertificate(saved, { source }));
      }}
    >
      <CertificateForm draft={draft} definition={definition ?? newest} />
    </DocumentEditor>
  );
}

/** Without one the certificate can't be saved: the form says so, and offers to ask again. */
function readDefinition({ recordDefinition }: GetRecordDefinition) {
  if (!recordDefinition) throw new Error('The gateway has no definition for this certificate');
  return recordDefinition;
}
