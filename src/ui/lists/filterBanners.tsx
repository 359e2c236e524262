import { FilterBanner } from '../kit/FilterBanner';
import { P, Strong } from '../kit/P';

/** Says above a list of papers that it shows those of one job. */
export function JobFilterBanner({
  jobLabel,
  onDismiss,
}: {
  jobLabel?: string;
  onDismiss?(): void;
}) {
  if (!jobLabel) return null;
  return (
    <FilterBanner onDismiss={onDismiss}>
      <P lineHeight={1} color="navy" align="center">
        Filter for Job <Strong>{jobLabel}</Strong>
      </P>
    </FilterBanner>
  );
}

/** Says above a list which type of job or certificate it shows. */
export function TypeFilterBanner({ type, onDismiss }: { type?: string; onDismiss(): void }) {
  if (!type) return null;
  return (
    <FilterBanner onDismiss={onDismiss}>
      <P lineHeight={1} color="navy" align="center">
        Show only <Strong>{type}</Strong>
      </P>
    </FilterBanner>
  );
}
