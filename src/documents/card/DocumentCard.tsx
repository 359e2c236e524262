import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useJobTrackingDetails } from '@/api/generated/JobTrackingDetails';
import { getAddressString } from '@/customers/addresses';
import { CardFrame, type CardFrameProps } from '@/jobs/cards/CardFrame';
import {
  CardDate,
  CardRow,
  Cost,
  CustomerDetails,
  DocumentDetails,
  PartnerStatus,
  type StatusInfo,
} from '@/jobs/cards/cardParts';
import type { JobTag } from '@/jobs/job';
import { capitalizeAllWords } from '@/jobs/labels';
import { theme } from '@/ui/theme';

type Props = CardFrameProps & {
  /** Nothing stands above the document's name without one. */
  brandTag?: JobTag | null;
  status?: StatusInfo;
  documentLabel: string;
  documentSubLabel?: string;
  idTagLabel?: string;
  contactName?: string;
  addressText?: string;
  amount?: number | null;
  /** In place of the amount. */
  summary?: ReactNode;
  dateLabel?: string;
  dateText?: string;
};

/** An invoice, a quote or a certificate in a list. */
export const DocumentCard = ({
  brandTag = privateTag,
  status,
  documentLabel,
  documentSubLabel,
  idTagLabel,
  contactName,
  addressText,
  amount,
  summary = <Cost amount={amount} />,
  dateLabel,
  dateText,
  ...frame
}: Props) => (
  <CardFrame {...frame}>
    <View style={styles.rows}>
      <PartnerStatus brandTag={brandTag ?? undefined} status={status} />
      <DocumentDetails
        documentLabel={documentLabel}
        documentSubLabel={documentSubLabel}
        idTagLabel={idTagLabel}
      />
      <CustomerDetails contactName={contactName} addressText={addressText} />
      <CardRow
        leftSide={summary}
        rightSide={<CardDate dateLabel={dateLabel} dateText={dateText} />}
      />
    </View>
  </CardFrame>
);

/** The papers that an engineer writes are for the engineer's own customers. */
const privateTag: JobTag = { name: '', label: 'Private', style: 'purple' };

/** Of every action on a document's card. */
export const actionLook = { width: 18, height: 18, labelWeightLight: true };

type Place = { town?: string | null; postcode?: string | null } | null;

/** Where the work was done; else where the customer lives. */
export function getJobAddressOrContactAddress(document: {
  jobAddress?: Place;
  contactAddress?: Place;
}) {
  const place = [document.jobAddress, document.contactAddress].find((address) => address?.town);
  return place ? getAddressString(place) : undefined;
}

/** "Boiler Service": what kind of job a document is for; nothing without a job. */
export function useJobTypeName(jobId?: string | null) {
  const { data } = useJobTrackingDetails({ variables: { id: jobId ?? '' }, skip: !jobId });
  const name = data?.job?.type?.name;
  return name ? capitalizeAllWords(name.replaceAll('_', ' ')) : undefined;
}

const styles = StyleSheet.create({
  rows: { gap: theme.tokens.space[1] },
});
