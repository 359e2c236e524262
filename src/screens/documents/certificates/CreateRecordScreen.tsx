import { useCallback, useState } from 'react';
import type { Query } from '@/api/queryResults';
import type { Routes } from '@/core/navigation/routes';
import { useParentScreen, useRouteParams } from '@/core/navigation/useNavigation';
import { useEffectOnce } from '@/core/react/hooks';
import { trackEvent } from '@/core/services/analytics';
import { CertificateEditor } from '@/documents/certificates/CertificateEditor';
import { describeCertificate } from '@/documents/certificates/certificateEvents';
import { certificates } from '@/documents/certificates/certificates';
import { createRecordData, type RecordData } from '@/documents/certificates/recordData';
import { EditorOpening } from '@/documents/editor/EditorOpening';
import { useOpenedFor, type OpenedFor } from '@/documents/editor/useOpenedFor';
import { withJob } from '@/documents/fill';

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

/** What it is opened for: a link names nothing at all. */
const readOpening = ({
  predefinedFields,
  jobId,
  customerId,
}: NonNullable<Routes['CreateRecord']>) => ({
  recordType: predefinedFields?.recordType ?? 'landlord_gas_safety',
  jobId: jobId ?? predefinedFields?.jobId ?? '',
  customerId: customerId ?? predefinedFields?.customerId ?? '',
});

/** Loads whom and what a new certificate is for. */
function useNewCertificate(opening: ReturnType<typeof readOpening>): Query<RecordData> {
  const { recordType } = opening;
  const toForm = useCallback(
    ({ job, contactId = '' }: OpenedFor) => {
      const form = { ...createRecordData(recordType), contactId };
      return job ? { ...form, ...withJob(form, job, certificates) } : form;
    },
    [recordType],
  );
  return useOpenedFor(opening, toForm);
}
