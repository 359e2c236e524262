import type { JobRecord } from './job';
import type { JobCategory } from './rules';

/** The makes that the costs pre-approval form offers. */
export const boilerMakes = [
  { label: 'Worcester Bosch', value: 'worcester_bosch' },
  { label: 'Ideal', value: 'ideal' },
  { label: 'Baxi', value: 'baxi' },
  { label: 'Vokera', value: 'vokera' },
  { label: 'Viessman', value: 'viessman' },
  { label: 'Valliant / Glowworm', value: 'valliant_glowworm' },
  { label: 'Other', value: 'other' },
];

/** "Authorised, Ideal, £150.00" for a booked callout whose costs were approved. */
export function getCostsPreApprovalLabel(
  { metadata }: Pick<JobRecord, 'metadata'>,
  category: JobCategory,
) {
  const approval = metadata?.costsPreApproval;
  if (category !== 'Booked Callouts' || approval?.validCost !== 'YES') return undefined;

  const make = boilerMakes.find(({ value }) => value === approval.boilerMake)?.label;
  return ['Authorised', make, `£${approval.totalCost}`].filter(Boolean).join(', ');
}
