import type { SheetJob } from '../fields/fieldProps';
import type { Form } from '../fields/form';
import type { SectionDefinition } from '../sheet/definition';

/** What the open form of a job sheet's section gets. */
export type SectionProps = { form: Form; section: SectionDefinition; job: SheetJob };
