import { useState } from 'react';
import { useGetRecordDefinition } from '@/api/generated/GetRecordDefinition';
import { useParseQuery } from '@/api/queryResults';
import type { GetRecordDefinition } from '@/api/types';
import { usePreviousScreen } from '@/core/navigation/usePreviousScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useEffectOnce } from '@/core/react/useEffectOnce';
import { trackEvent } from '@/core/services/analytics';
import { CertificateEditor } from '@/documents/certificates/CertificateEditor';
import { describeCertificate } from '@/documents/certificates/certificateEvents';
import { readOpening, useNewCertificate } from '@/documents/certificates/newCertificate';
import { EditorOpening } from '@/documents/editor/EditorOpening';

/** A new certificate: for a job, or for whomever the engineer picks. */
export function CreateRecordScreen() {
  // What comes later is picked in the form.
  const [params] = useState(useRouteParams('CreateRecord'));
  const [opening] = useState(() => readOpening(params));
  const { recordType, jobId } = opening;
  const previousScreen = usePreviousScreen();
  const source = params.source ?? previousScreen;
  useEffectOnce(() =>
    trackEvent(
      'Record creation started',
      describeCertificate({ recordType, jobId }, { source, selected_screen_name: previousScreen }),
    ),
  );

  const query = useNewCertificate(opening);
  const definition = useParseQuery(
    useGetRecordDefinition({ variables: { recordType } }),
    readDefinition,
  );

  return (
    <EditorOpening
      title="Certificate"
      testID="create-certificate-screen"
      query={query}
      failure="Failed to load job details."
    >
      {(initial) => (
        <CertificateEditor
          initial={initial}
          openedFor={[recordType, jobId, opening.customerId].join('/')}
          definition={definition}
          source={source}
        />
      )}
    </EditorOpening>
  );
}

/** Without one the certificate can't be saved: the form says so, and offers to ask again. */
function readDefinition({ recordDefinition }: GetRecordDefinition) {
  if (!recordDefinition) throw new Error('The gateway has no definition for this certificate');
  return recordDefinition;
}
