import { getCosts, toMoneyText } from '@/report/costs/costs';
import type { RateCard } from '@/report/costs/rateCard';
import { ApplianceCard, getSafetyVerdict } from '@/report/section/ApplianceCard';
import { SectionCard } from '@/report/section/SectionCard';
import type { SectionDefinition } from '@/report/sheet/definition';
import type { Values } from '@/report/sheet/report';
import { readReportSection } from '@/report/sheet/reportSection';
import { getSectionTitle } from '@/report/sheet/sectionKinds';
import { ActionCard } from '@/ui/kit/ActionCard';
import { summariseSection } from './summaries';

type Props = {
  section: SectionDefinition;
  values: Values;
  rates?: RateCard;
  onPress(): void;
};

/** A section on the page. A press opens it. */
export function SheetCard({ section, values, rates, onPress }: Props) {
  const summary = summariseSection(section, values);
  const card = { title: getSectionTitle(section), summary, onPress };

  if (section.name === 'appliances')
    return readReportSection(section, values).hasValues ? (
      <ApplianceCard appliance={values} verdict={getSafetyVerdict(values)} {...card} />
    ) : (
      <ActionCard
        label="Add Appliance"
        icon="plus"
        onPress={onPress}
        testID="add-appliance-button"
      />
    );
  if (section.type === 'job-costs' && rates) {
    const { totalGrossCost } = getCosts(values, rates, 'report');
    if (totalGrossCost > 0)
      return <SectionCard {...card} summary={{ text: toMoneyText(totalGrossCost, 'report') }} />;
  }
  return <SectionCard {...card} />;
}
