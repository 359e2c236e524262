import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { dropDraftsOf } from '@/core/drafts/drawer';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { useAppVersion } from '@/core/version/appVersion';
import { JobCard } from '@/jobs/cards/JobCard';
import { getContactFullName, getJobPrimaryContact } from '@/jobs/primaryContact';
import { SectionErrorBoundary } from '@/report/fields/SectionErrorBoundary';
import { isKnownType } from '@/report/sheet/sectionMappings';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { JobSheetCard } from './cards/JobSheetCard';
import { isDoneElsewhere, PartnerCards } from './cards/PartnerCards';
import { dropOutdated } from './findUnsaved';
import { OnePageSheet } from './onePage/OnePageSheet';
import { sectionTable } from './sectionTable';
import { SheetSection } from './SheetSection';
import { useJobSheetData, type JobWithSheet } from './useJobSheetData';
import { useIsHeld, useSubmitSheet } from './useSubmitSheet';

/** What the partner wants to know of a job before paying for it. */
export function JobSheetScreen() {
  const { jobId } = useRouteParams('JobSheet');
  const query = useJobSheetData(jobId);
  if (query.data && needsOnePage(query.data)) return <OnePageSheet job={query.data} />;
  return (
    <Screen title="Job Sheet" back query={query} failure="Failed to load the job">
      {(job) => <JobSheet job={job} />}
    </Screen>
  );
}

type Props = { job: JobWithSheet };

/** Section by section there is no place for such costs: the sheet would go out for £0. */
const needsOnePage = ({ jobSheet }: JobWithSheet) =>
  jobSheet.definition.definition.sections.some(({ type }) => type === 'job-costs');

function JobSheet({ job }: Props) {
  const { isAppVersionCompatible } = useAppVersion();
  const isCurrent = isAppVersionCompatible(job.jobSheet.definition);

  return (
    <View testID="job-sheet-view" style={styles.column}>
      <JobCard
        tags={job.tags}
        contactName={getContactFullName(getJobPrimaryContact(job).contact)}
      />
      <PartnerCards job={job} />
      {!isCurrent && (
        <JobSheetCard title="Update Required">
          <P color="dark">You need a newer version of the app to work on this job sheet.</P>
        </JobSheetCard>
      )}
      {isCurrent && !isDoneElsewhere(job) && <Sections job={job} />}
    </View>
  );
}

function Sections({ job }: Props) {
  const isLocked = Boolean(job.jobSheet.submittedAt || job.completedAt);
  const isHeld = useIsHeld(job.jobSheet.id);
  const [submit, isSubmitting] = useSubmitSheet(job);
  useEffect(() => {
    if (isLocked) dropDraftsOf(job.jobSheet.id);
    dropOutdated(job.jobSheet);
  }, [isLocked, job.jobSheet]);
  return (
    <>
      {job.jobSheet.definition.definition.sections.map(
        (section) =>
          isKnownType(section.type) && (
            <SectionErrorBoundary
              key={section.name}
              message="Something went wrong. Contact Zervio support."
            >
              <SheetSection
                job={job}
                section={section}
                // What is added while it goes out would never be paid.
                isLocked={isLocked || isHeld}
                Card={sectionTable[section.type].Card}
              />
            </SectionErrorBoundary>
          ),
      )}
      {isLocked ? (
        <Heading3 color="dark" align="center">
          Job sheet has been submitted
        </Heading3>
      ) : (
        <CTAButton testID="submit-job-sheet" busy={isSubmitting} onPress={submit}>
          Submit job sheet
        </CTAButton>
      )}
    </>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { gap: space[3], paddingHorizontal: space[3], paddingBottom: space[6] },
});
