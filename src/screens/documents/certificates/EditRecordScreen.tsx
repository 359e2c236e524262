import { useState } from 'react';
import { useKeptForm } from '@/core/forms/useKeptForm';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useLastKnown } from '@/core/react/useLastKnown';
import { CertificateEditor } from '@/documents/certificates/CertificateEditor';
import {
  certificates,
  type Certificate,
  type RecordData,
} from '@/documents/certificates/certificates';
import { toKeptKey } from '@/documents/editor/DocumentEditor';
import { useDocument } from '@/documents/useDocument';
import { Screen } from '@/ui/frame/Screen';

export function EditRecordScreen() {
  const { recordId } = useRouteParams('EditRecord');
  const query = useDocument(certificates, recordId);
  const stored = useLastKnown(query.data);
  const keptAs = toKeptKey(certificates, recordId);
  const kept = useKeptForm<RecordData>(keptAs);

  if (!stored || !kept)
    return (
      <Screen
        title="Certificate"
        testID="edit-record-screen"
        back
        query={{ ...query, data: undefined }}
        failure="Failed to load certificate details."
      />
    );
  return <StoredCertificateEditor certificate={stored} kept={kept} keptAs={keptAs} />;
}

type Props = { certificate: Certificate; kept: { values?: RecordData }; keptAs: string };

function StoredCertificateEditor({ certificate, kept, keptAs }: Props) {
  const [initial] = useState(() => certificates.toForm(certificate));
  return (
    <CertificateEditor
      id={certificate.id}
      initial={initial}
      kept={kept}
      keptAs={keptAs}
      // It keeps the questions that it was written with.
      definition={{
        data: certificate.definition ?? undefined,
        loading: false,
        refetch: async () => {},
      }}
    />
  );
}
