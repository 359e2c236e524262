import { useFlag } from '@/core/flags/flags';
import { useNavigation } from '@/core/navigation/useNavigation';
import { usePartners } from '@/core/partners/partners';
import { activeRouteName } from '@/core/stores';
import { useRecordTypesModal } from '@/documents/certificates/useRecordTypesModal';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Inline } from '@/ui/kit/Inline';
import { P, Strong } from '@/ui/kit/P';
import type { IconName } from '@/ui/theme';
import type { JobDetails } from '../useJobInfoScreenData';

/** How many quotes, invoices and certificates a private job has, and the way to the first of each. */
export function JobLinkedEntitiesNew({ data }: { data: JobDetails }) {
  const { job, reference: jobLabel, isWhole } = data;
  const { id: jobId, quotes, invoices, records } = job;
  const { navigate } = useNavigation();
  const { privatePartnerId: partnerId } = usePartners('cache-and-network');
  const hasScopedNames = useFlag('partnerScopedScreenNames2');
  const { modal, initiate } = useRecordTypesModal({ jobId });

  const invoicesRoute = hasScopedNames ? 'PrivateInvoices' : 'PartnerInvoices';
  return (
    <>
      <DocumentsCard
        title="Quotes"
        leftIcon="quotes"
        testID="tap-to-create-quote-card"
        documents={quotes}
        isKnown={isWhole}
        onSee={() => navigate('Quotes', { jobId, jobLabel })}
        onCreate={() => navigate('CreateQuote', { jobId })}
      />
      <DocumentsCard
        title="Invoices"
        leftIcon="GBP"
        testID="tap-to-create-invoice-card"
        documents={invoices}
        overdue={invoices?.filter(({ status }) => status === 'Overdue').length}
        isKnown={isWhole}
        onSee={() => partnerId && navigate(invoicesRoute, { partnerId, jobId, jobLabel })}
        onCreate={() => navigate('CreatePrivateInvoice', { jobId })}
      />
      <DocumentsCard
        title="Certificates"
        leftIcon="ribbon"
        testID="tap-to-create-certificate-card"
        documents={records}
        isKnown={isWhole}
        onSee={() => navigate('Records', { jobId, jobLabel })}
        onCreate={() => initiate(activeRouteName())}
      />
      {modal}
    </>
  );
}

type DocumentsCardProps = {
  title: string;
  leftIcon: IconName;
  testID: string;
  documents?: object[] | null;
  /** How many of them are. */
  overdue?: number;
  /** Until then nobody can say whether there are any. */
  isKnown: boolean;
  onSee(): void;
  onCreate(): void;
};

function DocumentsCard({
  documents,
  overdue = 0,
  isKnown,
  onSee,
  onCreate,
  ...card
}: DocumentsCardProps) {
  const count = documents?.length ?? 0;
  const label = count > 0 && (
    <Inline align="center" spaceBetween={1}>
      <P>
        <Strong>{count}</Strong>
      </P>
      {overdue > 0 && (
        <P size={1} color="error">
          ({overdue} Overdue)
        </P>
      )}
    </Inline>
  );
  return (
    <ActionCard
      {...card}
      icon="arrowRight"
      label={isKnown ? label : <P.Skeleton characters={6} />}
      placeholder="Tap to create"
      disabled={!isKnown}
      onPress={count > 0 ? onSee : onCreate}
    />
  );
}
