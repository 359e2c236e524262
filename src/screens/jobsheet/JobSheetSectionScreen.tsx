import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useJobDetails } from '@/api/generated/JobDetails';
import { useParseQuery } from '@/api/queryResults';
import type { JobDetails } from '@/api/types';
import { useKeptForm } from '@/core/forms/useKeptForm';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useLastKnown } from '@/core/react/useLastKnown';
import { randomUUID } from '@/device/randomUUID';
import { SectionErrorBoundary } from '@/report/fields/SectionErrorBoundary';
import { useForm } from '@/report/fields/useForm';
import { getSection, type SectionDefinition } from '@/report/sheet/definition';
import { openSection } from '@/report/sheet/editing';
import { getJobSheetReport } from '@/report/sheet/report';
import { getSectionTitle, isKnownType } from '@/report/sheet/sectionKinds';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';
import { restore, toFormName, useIsBeingSaved, type KeptSection } from './keptSection';
import { sectionTable } from './sectionTable';
import { useDeleteItem } from './useDeleteItem';
import { readJobWithSheet, type JobWithSheet } from './useJobSheet';
import { useRefuseReplacing } from './useRefuseReplacing';
import { useSaveSection } from './useSaveSection';

/** One section of a job sheet, or one of its items. */
export function JobSheetSectionScreen() {
  const { jobSheetId, sectionName, instanceId } = useRouteParams('JobSheetSection');
  const formName = toFormName(jobSheetId, sectionName, instanceId);
  useRefuseReplacing();
  if (useIsBeingSaved(formName))
    return (
      <ModalScreen title="Loading" background="grey">
        <Spinner fill />
      </ModalScreen>
    );
  return <SectionOpener formName={formName} />;
}

type Opened = { job: JobWithSheet; section: SectionDefinition };

/** Nothing can be typed before the stored section is there: saving would wipe it. */
function SectionOpener({ formName }: { formName: string }) {
  const { jobId, sectionName } = useRouteParams('JobSheetSection');
  const kept = useKeptForm<KeptSection>(formName);
  const parse = useCallback(
    (answer: JobDetails): Opened => {
      const job = readJobWithSheet(answer);
      const section = getSection(job.jobSheet.definition, sectionName);
      if (!section) throw new Error(`The job sheet has no section ${sectionName}`);
      return { job, section };
    },
    [sectionName],
  );
  const query = useParseQuery(useJobDetails({ variables: { id: jobId } }), parse);

  // Whatever happens to the query, an open form stays.
  const opened = useLastKnown(query.data);
  if (!opened || !kept)
    return (
      <ModalScreen
        title="Loading"
        background="grey"
        query={{ ...query, data: undefined }}
        failure="Failed to load the job"
      />
    );
  return <SectionEditor {...opened} formName={formName} kept={kept.values} />;
}

type EditorProps = Opened & { formName: string; kept?: KeptSection };

function SectionEditor({ job, section, formName, kept }: EditorProps) {
  const { instanceId } = useRouteParams('JobSheetSection');
  const [itemKey] = useState(() => instanceId ?? kept?.itemKey ?? randomUUID());
  const [stored] = useState(() =>
    openSection(getJobSheetReport(job.jobSheet), section, instanceId),
  );
  const form = useForm(restore(stored, kept), stored);
  const sheetId = job.jobSheet.id;
  const save = useSaveSection({ sheetId, section, form, formName, itemKey });
  const [remove, isDeleting] = useDeleteItem({ sheetId, section, form, itemKey });
  const Content = isKnownType(section.type) ? sectionTable[section.type].Content : undefined;

  return (
    <EditorScreen
      title={getSectionTitle(section)}
      look="modal"
      draft={form}
      save={save}
      busy={isDeleting}
    >
      <View style={styles.content}>
        <SectionErrorBoundary message="Something went wrong. Close the section and try again.">
          {Content && <Content form={form} section={section} job={job} />}
        </SectionErrorBoundary>
        {section.type === 'appliances' && instanceId && (
          <ActionCard
            label="Delete Appliance"
            icon="trash"
            color="error"
            applyBorderRadiusTop
            applyBorderRadiusBottom
            isBusy={isDeleting}
            onPress={remove}
          />
        )}
      </View>
    </EditorScreen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  content: {
    gap: space[3],
    paddingHorizontal: space[4],
    paddingTop: space[3],
    paddingBottom: space[6],
  },
});
