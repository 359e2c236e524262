import { JobCardDetailsDocument, useJobCardDetails } from '@/api/generated/JobCardDetails';
import { SetJobNotesDocument } from '@/api/generated/SetJobNotes';
import { useParseQuery } from '@/api/queryResults';
import type { JobCardDetails } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { fetchNow } from '@/core/data/refetch';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { FinalError, useSettle } from '@/core/writes/useSettle';
import { useChange } from '@/core/writes/useWrite';
import { JOB_IS_MISSING, useLeaveMissingJob } from '@/jobs/useLeaveMissingJob';
import { FormScreen } from '@/report/fields/FormScreen';
import { useKeptForm } from '@/report/fields/useForm';
import type { FieldDefinition } from '@/report/sheet/definition';
import { ModalScreen } from '@/ui/frame/ModalScreen';

const noteFields: FieldDefinition[] = [
  {
    title: 'Personal Notes',
    name: 'notes',
    type: 'string',
    config: { autoCapitalize: 'sentences' },
  },
];

/** The engineer's own note on a job: nobody else reads it. */
export function EditPersonalNoteScreen() {
  const { jobId } = useRouteParams('EditPersonalNote');
  const answer = useJobCardDetails({ variables: { id: jobId } });
  const note = useParseQuery(answer, toNote);
  useLeaveMissingJob(answer.data?.job === null, jobId);
  if (note.data) return <PersonalNoteForm data={note.data} />;

  return (
    <ModalScreen
      title="Personal Notes"
      query={note}
      failure="Something went wrong, tap to try again"
      background="grey"
      testID="job-notes-screen"
    />
  );
}

function toNote({ job }: JobCardDetails) {
  if (!job) throw new FinalError(JOB_IS_MISSING);
  return { id: job.id, notes: job.notes ?? '' };
}

const failure = 'Failed to save note';

function PersonalNoteForm({ data: { id, notes } }: { data: ReturnType<typeof toNote> }) {
  const client = useDataClient();
  const settle = useSettle();
  const name = `jobNotes/${id}`;
  const { form, draft } = useKeptForm(name, { notes });
  const [change] = useChange(SetJobNotesDocument, {
    form: draft,
    success: 'Note successfully saved',
    failure,
  });
  async function load() {
    const data = await fetchNow(client, JobCardDetailsDocument, { id });
    return { notes: toNote(data ?? {}).notes };
  }
  // A note that hangs holds up no "Done".
  const save = () =>
    change(name, async () => {
      const values = await settle(draft, load, failure);
      return values && { id, notes: String(values.notes ?? '') };
    });
  return (
    <FormScreen
      form={form}
      draft={draft}
      title="Personal Notes"
      fieldDefs={noteFields}
      save={save}
    />
  );
}
