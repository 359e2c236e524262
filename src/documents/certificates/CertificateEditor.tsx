import type { Query } from '@/api/queryResults';
import type { RecordDefinitionFragment } from '@/api/types';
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
  /** What a new one is for. */
  openedFor?: string;
  definition: Query<RecordDefinitionFragment>;
  /** Where the engineer came from. */
  source?: string;
};

/** The form of a certificate, new or stored. */
export function CertificateEditor({ id, initial, openedFor, definition, source }: Props) {
  const name = `${certificates.name}/${id ?? `new/${openedFor}`}`;
  const draft = useDraft(name, initial, { isNew: !id });
  const look = id
    ? { testID: 'edit-record-screen', deletion: 'Delete Certificate' }
    : { testID: 'create-certificate-screen', scrollTestID: 'create-new-certificate-view' };
  return (
    <DocumentEditor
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
      <CertificateForm draft={draft} definition={definition} />
    </DocumentEditor>
  );
}
