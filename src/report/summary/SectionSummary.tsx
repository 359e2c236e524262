import { Heading3 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import type { SheetOwner } from '../fields/fieldProps';
import { isGroup, type GroupWithFields, type FieldNode } from '../sheet/fieldTree';
import type { Values } from '../sheet/report';
import { getShownFields } from '../sheet/rules';
import { summariseField } from '../sheet/summaries';
import { InvoiceGrossSummary, LabourFieldSummary, PartsFieldSummary } from './CostSummaries';
import { FieldSummary } from './SummaryRows';

type Props = { fields: readonly FieldNode[]; values: Values; job: SheetOwner };

/** What is saved of a section, field by field. */
export const SectionSummary = ({ fields, values, job }: Props) => (
  <Stack dividers spaceBetween={5}>
    {getShownFields(fields, values)
      .filter((field) => hasSummary(field, values))
      .map((field) => (
        <NodeSummary key={field.name} field={field} values={values} job={job} />
      ))}
  </Stack>
);

/** A group counts only with something in it. */
const hasSummary = (field: FieldNode, values: Values): boolean =>
  (field.summary?.type ?? 'none') !== 'none' &&
  (!isGroup(field) ||
    getShownFields(field.fields, values).some((child) => hasSummary(child, values)));

/** Those that need the job's rates. */
const costs = {
  'labour-summary': LabourFieldSummary,
  'parts-summary': PartsFieldSummary,
  'invoice-gross-summary': InvoiceGrossSummary,
};

function NodeSummary({ field, values, job }: Omit<Props, 'fields'> & { field: FieldNode }) {
  if (isGroup(field)) return <GroupSummary group={field} values={values} job={job} />;
  const CostSummary = costs[field.summary?.type as keyof typeof costs];
  if (CostSummary) return <CostSummary field={field} values={values} job={job} />;
  const row = summariseField(field, values);
  return row && <FieldSummary {...row} />;
}

function GroupSummary({ group, values, job }: Omit<Props, 'fields'> & { group: GroupWithFields }) {
  const { type, title } = group.summary ?? {};
  if (type !== 'group-summary')
    return (
      <P>
        Unknown summary {type} for {group.name}
      </P>
    );
  return (
    <Stack spaceBetween={3}>
      <Heading3>{title || group.title}</Heading3>
      <SectionSummary fields={group.fields} values={values} job={job} />
    </Stack>
  );
}
