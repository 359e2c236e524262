import { useState } from 'react';
import { useGetRecordDefinition } from '@/api/generated/GetRecordDefinition';
import { useKeptForm } from '@/core/forms/useKeptForm';
import { usePreviousScreen } from '@/core/navigation/usePreviousScreen';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useEffectOnce } from '@/core/react/useEffectOnce';
import { useLastKnown } from '@/core/react/useLastKnown';
import { trackEvent } from '@/core/services/analytics';
import { CertificateEditor } from '@/documents/certificates/CertificateEditor';
import { describeCertificate } from '@/documents/certificates/certificateEvents';
import { certificates, type RecordData } from '@/documents/certificates/certificates';
import { readOpening, useNewCertificate } from '@/documents/certificates/newCertificate';
import { toKeptKey } from '@/documents/editor/DocumentEditor';
import { Screen } from '@/ui/frame/Screen';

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
  const initial = useLastKnown(query.data);
  const definition = useGetRecordDefinition({ variables: { recordType } });
  const keptAs = toKeptKey(certificates, `new-${recordType}-${jobId}`);
  const kept = useKeptForm<RecordData>(keptAs);

  if (!initial || !kept)
    return (
      <Screen
        title="Certificate"
        testID="create-certificate-screen"
        back
        query={{ ...query, data: undefined }}
        failure="Failed to load job details."
      />
    );
  return (
    <CertificateEditor
      initial={initial}
      kept={kept}
      keptAs={keptAs}
      definition={{ ...definition, data: definition.data?.recordDefinition ?? undefined }}
      source={source}
    />
  );
}
