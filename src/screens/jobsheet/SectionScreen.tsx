import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useJobDetails } from '@/api/generated/JobDetails';
import { useParseQuery } from '@/api/queryResults';
import type { JobDetails } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { useLastKnown } from '@/core/react/hooks';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import { SectionErrorBoundary } from '@/report/fields/SectionErrorBoundary';
import { useKeptForm } from '@/report/fields/useForm';
import { getSection, type SectionDefinition } from '@/report/sheet/definition';
import { openSection } from '@/report/sheet/editing';
import { getJobSheetReport } from '@/report/sheet/report';
import { getSectionTitle, isKnownType } from '@/report/sheet/sectionMappings';
import { getReportWriter } from '@/report/writer';
import { EditorScreen } from '@/ui/frame/EditorScreen';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { ActionCard } from '@/ui/kit/ActionCard';
import { theme } from '@/ui/theme';
import { dropOutdated, toFormName } from './findUnsaved';
import { sectionTable } from './sectionTable';
import { useDeleteItem } from './useDeleteItem';
import { readJobWithSheet, type JobWithSheet } from './useJobSheetData';
import { useSaveSection } from './useSaveSection';

type Opened = { job: JobWithSheet; section: SectionDefinition };

/** One section of a job sheet, or one of its items. Before it is there nothing can be typed. */
export function SectionScreen() {
  const { jobId, jobSheetId, sectionName } = useRouteParams('JobSheetSection');
  useRefuseReplacing();
  // Another section that is still being saved may change the way to charge.
  const isWaiting = useIsBeingWritten(jobSheetId) && sectionName === 'job-costs';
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
  if (!opened || isWaiting)
    return (
      <ModalScreen
        title="Loading"
        background="grey"
        query={{ ...query, data: undefined }}
        failure="Failed to load the job"
      />
    );
  return <SectionEditor {...opened} />;
}

/** Whether the sheet had changes on their way as the form opened, and still has. */
function useIsBeingWritten(sheetId: string) {
  const client = useDataClient();
  const [isWriting, setIsWriting] = useState(true);
  useEffect(() => {
    void getReportWriter(client)
      .whenThrough(sheetId)
      .then(() => setIsWriting(false));
  }, [client, sheetId]);
  return isWriting;
}

function SectionEditor({ job, section }: Opened) {
  const { instanceId } = useRouteParams('JobSheetSection');
  const [stored] = useState(() => {
    dropOutdated(job.jobSheet);
    return openSection(getJobSheetReport(job.jobSheet), section, instanceId);
  });
  const sheetId = job.jobSheet.id;
  const isNew = Boolean(section.config?.many) && !instanceId;
  const name = toFormName(sheetId, section.name, instanceId);
  const { form, draft } = useKeptForm(name, stored, { isNew });
  // A new item has its key from the moment that its form opens: saved twice, it stands once.
  const itemKey = instanceId ?? draft.id;
  const save = useSaveSection({ sheetId, section, form, draft, itemKey });
  const [remove, isDeleting] = useDeleteItem({ sheetId, section, form, itemKey });
  const Content = isKnownType(section.type) ? sectionTable[section.type].Content : undefined;

  return (
    <EditorScreen
      title={getSectionTitle(section)}
      look="modal"
      // One that got no answer stays in the drawer, and its card says so.
      draft={{ ...draft, isChanged: () => !draft.isTried() && draft.isChanged() }}
      describe={({ applianceType }) => applianceType}
      save={save}
      busy={isDeleting}
    >
      <View style={styles.content}>
        <SectionErrorBoundary message="Something went wrong. Close the section and try again.">
          {Content && <Content form={form} section={section} job={job} />}
        </SectionErrorBoundary>
        {section.type === 'appliances' && (instanceId || draft.isTried()) && (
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

const NavigationError = createErrorClass('NavigationError');

/** A screen that would take the place of an open section would take along what was typed. */
function useRefuseReplacing() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { type, payload } = event.data.action;
        if (type !== 'REPLACE') return;
        event.preventDefault();
        const extra = { action: type, route: (payload as { name?: string })?.name };
        errorReporter.captureException(
          new NavigationError('Navigation attempted whilst completing jobsheet', { extra }),
        );
      }),
    [navigation],
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  content: {
    gap: space[3],
    paddingHorizontal: space[3],
    paddingTop: space[3],
    paddingBottom: space[6],
  },
});
