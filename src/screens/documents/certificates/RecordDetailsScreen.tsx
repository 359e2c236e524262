import { useApolloClient } from '@apollo/client/react';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { trackCertificatePreviewed } from '@/documents/certificates/certificateEvents';
import { certificates } from '@/documents/certificates/certificates';
import { DocumentDetailsScreen } from '@/documents/details/DocumentDetailsScreen';
import { RecordCard } from '@/documents/summary/RecordCard';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';

/** One certificate, and what can be done with it. */
export function RecordDetailsScreen() {
  const { recordId } = useRouteParams('RecordDetails');
  const client = useApolloClient();
  return (
    <DocumentDetailsScreen
      testID="record-details-screen"
      title="Certificate"
      kind={certificates}
      id={recordId}
      deletion="Delete Record"
      pick={(id) => ({ name: 'link-job-to-record', params: { recordId: id } })}
      onPreviewed={(record) => void trackCertificatePreviewed(record ?? { id: recordId }, client)}
    >
      {(record) => (
        <TourGuideZone zoneKey="job-record-details">
          <RecordCard record={record} />
        </TourGuideZone>
      )}
    </DocumentDetailsScreen>
  );
}
