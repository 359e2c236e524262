import { useRouteParams } from '@/core/navigation/useNavigation';
import { CertificateEditor } from '@/documents/certificates/CertificateEditor';
import { certificates } from '@/documents/certificates/certificates';
import { EditorOpening } from '@/documents/editor/EditorOpening';
import { useDocument } from '@/documents/useDocument';

export function EditRecordScreen() {
  const { recordId } = useRouteParams('EditRecord');

  return (
    <EditorOpening
      title="Certificate"
      testID="edit-record-screen"
      query={useDocument(certificates, recordId)}
      failure="Failed to load certificate details."
    >
      {(certificate) => (
        <CertificateEditor
          id={certificate.id}
          initial={certificates.toForm(certificate)}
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
