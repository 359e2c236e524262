import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDraft } from '@/core/drafts/useDraft';
import { useGoBackConfirmation } from '@/core/navigation/useGoBackConfirmation';
import { useAppVersion } from '@/core/version/appVersion';
import { JobBrandCardOfJob } from '@/jobs/cards/JobBrandCard';
import { useRateCard } from '@/report/costs/useRateCard';
import { UpdateRequired } from '@/report/section/AddInfoCard';
import type { OpenSection } from '@/report/section/openSectionForm';
import { SectionModal } from '@/report/section/SectionModal';
import { getSection } from '@/report/sheet/definition';
import { getJobSheetReport, type Report } from '@/report/sheet/report';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import type { JobWithSheet } from '../useJobSheetData';
import { CostsInput } from './costs/CostsInput';
import { CustomerCardJobsheet } from './CustomerCardJobsheet';
import { OnePageCard } from './OnePageCard';
import { findChanged, putSections, type UnsentSections } from './unsentSections';
import { useSubmitReport } from './useSubmitReport';
import { useSendSections, useUnsentState } from './useUnsentSections';

/** What the page shows, in this order. Other sections stay as they are. */
const headings = {
  appliances: 'Appliances and Inspections',
  'checks-and-installation': 'Gas System Checks & Installation',
  'job-report': 'Job Report Details',
  'fixed-price-repair': 'FPR / Beyond Repair',
  'job-costs': 'Job Costs',
  'customer-signature': 'Customer Signature',
};

type Props = { job: JobWithSheet; unsent: UnsentSections };

export function OnePageSheet(props: Props) {
  const { job, unsent } = props;
  const { isAppVersionCompatible } = useAppVersion();
  const isCurrent = isAppVersionCompatible(job.jobSheet.definition);
  const [submit, isSubmitting] = useSubmitReport(job, unsent);
  useGoBackConfirmation(() => unsent.hasAny() && !unsent.getState().isSending, {
    onLeave: unsent.drop,
  });
  const button = (
    <CTAButton busy={isSubmitting} onPress={submit}>
      Submit Job Sheet
    </CTAButton>
  );
  return (
    <Screen
      title="Job Sheet"
      back
      testID="consolidated-job-sheet-screen"
      footer={isCurrent && button}
    >
      <View style={styles.page}>
        {/* What is typed meanwhile would go with the page, which closes once it is submitted. */}
        <BusyOverlay busy={isSubmitting} />
        <JobBrandCardOfJob jobId={job.id} />
        <Heading3 bold style={styles.heading}>
          Customer Details
        </Heading3>
        <CustomerCardJobsheet job={job} />
        {isCurrent ? (
          <Sections {...props} />
        ) : (
          <View style={styles.update}>
            <UpdateRequired />
          </View>
        )}
      </View>
    </Screen>
  );
}

/** The sheet as the gateway has it, with all over it that was saved here since. */
function Sections({ job, unsent }: Props) {
  const { id, definition } = job.jobSheet;
  const { sections: saved, isSending } = useUnsentState(unsent);
  const report = useMemo(
    () => putSections(getJobSheetReport(job.jobSheet), saved),
    [job.jobSheet, saved],
  );
  const rates = useRateCard(job.id).data ?? undefined;
  const sendSections = useSendSections(unsent);

  const { value, change } = useDraft<{ opened?: OpenSection }>(`onePageSheet/${id}/open`, {});
  const { opened } = value;
  const open = (section?: OpenSection) => change({ opened: section });
  const openedSection = opened && getSection(definition, opened.name);

  function save(edit: (report: Report) => Report) {
    unsent.add(findChanged(report, edit(report)));
    void sendSections();
  }

  return (
    <>
      {Object.entries(headings).map(([name, heading]) => {
        const section = getSection(definition, name);
        return (
          section && (
            <View key={name}>
              <Heading3 bold style={styles.heading}>
                {heading}
              </Heading3>
              <OnePageCard
                section={section}
                values={report.sections[name] ?? {}}
                rates={rates}
                onPress={() => open({ name })}
              />
              {name in saved && !isSending && (
                <View role="alert" style={styles.notSaved}>
                  <P color="error">Not saved yet. It will go out with your next save.</P>
                </View>
              )}
            </View>
          )
        );
      })}
      {openedSection && (
        <SectionModal
          opened={opened}
          section={openedSection}
          report={report}
          onSave={save}
          onOpen={open}
        >
          {openedSection.type === 'job-costs'
            ? (form) => <CostsInput form={form} section={openedSection} rates={rates} />
            : undefined}
        </SectionModal>
      )}
    </>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  page: { paddingBottom: space[6] },
  heading: { paddingHorizontal: space[4], paddingTop: space[6], paddingBottom: space[3] },
  update: { marginTop: space[6] },
  notSaved: {
    paddingHorizontal: space[4],
    paddingBottom: space[4],
    backgroundColor: colors.background.white,
  },
});
