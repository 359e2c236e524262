import { getCosts, toMoneyText } from '@/report/costs/costs';
import type { RateCard } from '@/report/costs/rateCard';
import { AddInfoCard } from '@/report/section/AddInfoCard';
import { ApplianceCard, getSafetyVerdict } from '@/report/section/ApplianceCard';
import type { SectionDefinition } from '@/report/sheet/definition';
import { readOnePageSection } from '@/report/sheet/onePageSection';
import type { Values } from '@/report/sheet/report';
import { getSectionTitle } from '@/report/sheet/sectionMappings';
import { ActionCard } from '@/ui/kit/ActionCard';
import { summariseSection } from './summaries';

type Props = {
  section: SectionDefinition;
  values: Values;
  rates?: RateCard;
  onPress(): void;
};

/** A section on the page. A press opens it. */
export function OnePageCard({ section, values, rates, onPress }: Props) {
  const summary = summariseSection(section, values);
  if (section.name === 'appliances')
    return readOnePageSection(section, values).hasValues ? (
      <ApplianceCard
        appliance={values}
        verdict={getSafetyVerdict(values)}
        summary={summary}
        onPress={onPress}
      />
    ) : (
      <ActionCard
        label="Add Appliance"
        icon="plus"
        onPress={onPress}
        testID="add-appliance-button"
      />
    );

  const gross =
    section.type === 'job-costs' && rates && getCosts(values, rates, 'onePage').totalGrossCost;
  return (
    <AddInfoCard
      title={getSectionTitle(section)}
      summary={gross ? { text: toMoneyText(gross, 'onePage') } : summary}
      onPress={onPress}
    />
  );
}
