import { StyleSheet, View } from 'react-native';
import { useDraft } from '@/core/drafts/useDraft';
import { useAuth } from '@/core/session/AuthProvider';
import { formatDay } from '@/core/time/dates';
import { useAppVersion } from '@/core/version/appVersion';
import { JobBrandCardOfJob } from '@/jobs/cards/JobBrandCard';
import type { RateCard } from '@/report/costs/rateCard';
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
import { isDoneElsewhere, PartnerCards } from '../cards/PartnerCards';
import type { JobWithSheet } from '../useJobSheetData';
import { CostsInput } from './costs/CostsInput';
import { CustomerCardJobsheet } from './CustomerCardJobsheet';
import { OnePageCard } from './OnePageCard';
import { getSectionName, hasClashes, keepEdited, withUnsent } from './unsent';
import { useSubmitOnePage } from './useSubmitOnePage';
import { useSendSections, useUnsent } from './useUnsent';

/** What the page shows, in this order. Other sections stay as they are. */
const headings = {
  appliances: 'Appliances and Inspections',
  'checks-and-installation': 'Gas System Checks & Installation',
  'job-report': 'Job Report Details',
  'fixed-price-repair': 'FPR / Beyond Repair',
  'job-costs': 'Job Costs',
  'customer-signature': 'Customer Signature',
};

export function OnePageSheet({ job }: { job: JobWithSheet }) {
  const { isAppVersionCompatible } = useAppVersion();
  const isCurrent = isAppVersionCompatible(job.jobSheet.definition);
  const isOpen = isCurrent && !isDoneElsewhere(job);
  const rates = useRateCard(job.id).data ?? undefined;
  const [submit, isSubmitting] = useSubmitOnePage(job);
  const submittedOn = formatDay(job.jobSheet.submittedAt, 'd MMMM');
  const footer = (
    <>
      {submittedOn && (
        <P color="dark" align="center">
          Submitted on {submittedOn}.{'\n'}Changes count once you submit again.
        </P>
      )}
      <CTAButton busy={isSubmitting} onPress={submit}>
        Submit Job Sheet
      </CTAButton>
    </>
  );
  return (
    <Screen title="Job Sheet" back testID="consolidated-job-sheet-screen" footer={isOpen && footer}>
      <View style={styles.page}>
        {/* What is typed meanwhile would go with the page, which closes once it is submitted. */}
        <BusyOverlay busy={isSubmitting} />
        <View style={styles.partner}>
          <View style={styles.brand}>
            <JobBrandCardOfJob jobId={job.id} />
          </View>
          <PartnerCards job={job} />
        </View>
        <Heading3 bold style={styles.heading}>
          Customer Details
        </Heading3>
        <CustomerCardJobsheet job={job} />
        {isOpen && <Sections job={job} rates={rates} />}
        {!isCurrent && (
          <View style={styles.update}>
            <UpdateRequired />
          </View>
        )}
      </View>
    </Screen>
  );
}

/** The sheet as the gateway has it, with all over it that was saved here since. */
function Sections({ job, rates }: { job: JobWithSheet; rates?: RateCard }) {
  const { definition } = job.jobSheet;
  const { owner } = useAuth();
  const unsent = useUnsent(job);
  const stored = getJobSheetReport(job.jobSheet);
  const report = withUnsent(stored, unsent);
  const sendSections = useSendSections(job);

  const { value, change } = useDraft<{ opened?: OpenSection }>(`onePageSheet/${job.id}/open`, {});
  const { opened } = value;
  const open = (section?: OpenSection) => change({ opened: section });
  const openedSection = opened && getSection(definition, opened.name);

  function save(edit: (report: Report) => Report) {
    const saved = keepEdited({ owner, jobId: job.id, stored, shown: report, edited: edit(report) });
    const others = unsent.filter((draft) => !saved.includes(draft));
    void sendSections([
      ...saved,
      ...others.filter((draft) => !draft.isSaving() && !hasClashes(draft)),
    ]);
  }

  return (
    <>
      {Object.entries(headings).map(([name, heading]) => {
        const section = getSection(definition, name);
        const draft = unsent.find((each) => getSectionName(each) === name);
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
              {draft && !draft.isSaving() && (
                <View role="alert" style={styles.notSaved}>
                  <P color="error">
                    Not saved yet.{' '}
                    {hasClashes(draft)
                      ? 'Open it and save.'
                      : 'It will go out with your next save.'}
                  </P>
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
  partner: { gap: space[3], paddingHorizontal: space[3] },
  // Reaches the screen's edges, as all that belongs to the sheet does.
  brand: { marginHorizontal: -space[3] },
  heading: { paddingHorizontal: space[4], paddingTop: space[6], paddingBottom: space[3] },
  update: { marginTop: space[6] },
  notSaved: {
    paddingHorizontal: space[4],
    paddingBottom: space[4],
    backgroundColor: colors.background.white,
  },
});
