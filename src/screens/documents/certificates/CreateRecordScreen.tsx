import { useState } from 'react';
import { useParentScreen } from '@/core/navigation/useParentScreen';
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
  const previousScreen = useParentScreen();
  const source = params.source ?? previousScreen;
  useEffectOnce(() =>
    trackEvent(
      'Record creation started',
      describeCertificate({ recordType, jobId }, { source, selected_screen_name: previousScreen }),
    ),
  );

  const query = useNewCertificate(opening);

  return (
    <EditorOpening
      title="Certificate"
      testID="create-certificate-screen"
      query={query}
      failure="Failed to load job details."
    >
      {(initial) => <CertificateEditor initial={initial} source={source} />}
    </EditorOpening>
  );
}
