import { StyleSheet, View } from 'react-native';
import { getItems } from '@/report/sheet/report';
import { theme } from '@/ui/theme';
import { DataCaptureSummary } from './DataCaptureSummary';
import { CardButton, LockIcon, JobSheetCard } from './JobSheetCard';
import type { SectionCardProps } from './SectionSummaryCard';

/** One card for each appliance, under one that adds the next. */
export function AppliancesSummary(card: SectionCardProps) {
  const add = <CardButton title="ADD" label="ADD Appliance" onPress={() => card.open()} />;
  return (
    <View style={styles.column}>
      <JobSheetCard
        testID="appliances-summary"
        title="Appliances"
        action={card.isLocked ? <LockIcon /> : add}
      />
      {getItems(card.values).map((item) => (
        <DataCaptureSummary {...card} key={item.key} values={item} itemKey={item.key} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: theme.tokens.space[2] } });
