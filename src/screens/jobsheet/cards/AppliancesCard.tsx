import { StyleSheet, View } from 'react-native';
import { getItems } from '@/report/sheet/report';
import { theme } from '@/ui/theme';
import { DataCaptureCard } from './DataCaptureCard';
import type { SectionCardProps } from './SectionCard';
import { CardButton, CardLock, SheetCard } from './SheetCard';

/** One card for each appliance, under one that adds the next. */
export function AppliancesCard(card: SectionCardProps) {
  const add = <CardButton title="ADD" label="ADD Appliance" onPress={() => card.open()} />;
  return (
    <View style={styles.column}>
      <SheetCard
        testID="appliances-summary"
        title="Appliances"
        action={card.isLocked ? <CardLock /> : add}
      />
      {getItems(card.values).map((item) => (
        <DataCaptureCard {...card} key={item.key} values={item} itemKey={item.key} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: theme.tokens.space[2] } });
