import { useRouteParams } from '@/core/navigation/useNavigation';
import { certificates } from '@/documents/certificates/certificates';
import { DocumentDetailsScreen } from '@/documents/details/DocumentDetailsScreen';
import { RecordCard } from '@/documents/summary/RecordCard';
import { TourGuideZone } from '@/ui/connected/TourGuideZone';

/** One certificate, and what can be done with it. */
export function RecordDetailsScreen() {
  const { recordId } = useRouteParams('RecordDetails');
  return (
    <DocumentDetailsScreen
      testID="record-details-screen"
      title="Certificate"
      kind={certificates}
      id={recordId}
      deletion="Delete Record"
    >
      {(record) => (
        <TourGuideZone zoneKey="job-record-details">
          <RecordCard record={record} />
        </TourGuideZone>
      )}
    </DocumentDetailsScreen>
  );
}
