import type { JobDetails } from '@/api/types';
import type { FieldDefinition, SectionDefinition } from '../sheet/definition';
import type { Form } from './form';

/** What every kind of field gets. */
export type FieldProps = { form: Form; field: FieldDefinition; options?: FieldOptions };

/** The job that a sheet belongs to. */
type SheetJob = NonNullable<JobDetails['job']>;

/** As much of it as costs and photos need. */
export type SheetOwner = {
  id: string;
  jobSheet?: { id: string; report?: unknown; definition?: { jobType: string } | null } | null;
};

/** What the screen around the form has to say about some of its fields. */
export type FieldOptions = {
  /** For costs and photos, which belong to a job sheet. */
  job?: SheetOwner;
  /** The engineer has read why the costs can't be approved. */
  onAccept?(): void;
  /** On one-page sheets: a required answer is missing or wrong, and the section is under way. */
  needsAttention?: boolean;

  // Of texts:
  placeholder?: string;
  testID?: string;
  /** Gives them the room of notes. */
  isNotes?: boolean;
  showIcon?: boolean;
  showFieldTitle?: boolean;
};

/** What the open form of a job sheet's section gets. */
export type SectionProps = { form: Form; section: SectionDefinition; job: SheetJob };
