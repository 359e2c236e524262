import { StyleSheet, View } from 'react-native';
import { Inline } from '@/ui/kit/Inline';
import { P } from '@/ui/kit/P';
import { SummaryItem } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { groupAppliancesBySafety, SAFETY_COLORS } from './appliances';

/** A certificate's appliances, counted by safety; nothing without any. */
export function renderAppliancesSection({ report }: { report?: any }) {
  const groups = groupAppliancesBySafety(report);
  if (groups.length === 0) return null;
  return (
    <SummaryItem label="Appliances">
      <Inline spaceBetween={3}>
        {groups.map(({ group, count, name }) => (
          <Inline key={group} role="img" aria-label={name} align="center" spaceBetween={1}>
            <View style={[styles.dot, { backgroundColor: colors.message[SAFETY_COLORS[group]] }]} />
            <P color={SAFETY_COLORS[group]}>{count}</P>
          </Inline>
        ))}
      </Inline>
    </SummaryItem>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  dot: { width: space[3], height: space[3], borderRadius: space[3] / 2 },
});
