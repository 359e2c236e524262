import { useRouteParams } from '@/core/navigation/useRouteParams';
import { CertificateEditor } from '@/documents/certificates/CertificateEditor';
import { certificates, type Certificate } from '@/documents/certificates/certificates';
import type { RecordData } from '@/documents/certificates/recordData';
import { toKeptKey } from '@/documents/editor/DocumentEditor';
import { EditorOpening } from '@/documents/editor/EditorOpening';
import { useDocument } from '@/documents/useDocument';

export function EditRecordScreen() {
  const { recordId } = useRouteParams('EditRecord');
  const keptAs = toKeptKey(certificates, recordId);

  return (
    <EditorOpening<Certificate, RecordData>
      title="Certificate"
      testID="edit-record-screen"
      query={useDocument(certificates, recordId)}
      failure="Failed to load certificate details."
      keptAs={keptAs}
    >
      {(certificate, kept) => (
        <CertificateEditor
          id={certificate.id}
          initial={certificates.toForm(certificate)}
          kept={kept}
          keptAs={keptAs}
          // It keeps the questions that it was written with.
          definition={{
            data: certificate.definition ?? undefined,
            loading: false,
            refetch: async () => {},
          }}
        />
      )}
    </EditorOpening>
  );
}
