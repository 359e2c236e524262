import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { P, Strong } from '@/ui/kit/P';
import { SummaryLabel } from '@/ui/kit/SummaryItem';
import { Touchable } from '@/ui/kit/Touchable';
import { theme, type MessageColorKey } from '@/ui/theme';
import type { Values } from '../sheet/report';
import type { CardSummary } from './AddInfoCard';

type Props = {
  appliance: Values;
  /** Its place in a list of several. */
  index?: number;
  /** How safe it is. */
  verdict?: { text: string; color: MessageColorKey };
  /** Make and model, and how far its form is filled in. */
  summary?: CardSummary;
  onPress(): void;
};

/** An appliance of a report. */
export function ApplianceCard({ appliance, index, verdict, summary, onPress }: Props) {
  const { applianceType, manufacturer, model } = appliance as Record<string, string | undefined>;
  const make = [manufacturer, model].filter(Boolean).join(', ');
  return (
    <Touchable noSlop testID={`appliance-item-${index ?? 0}`} onPress={onPress} style={styles.card}>
      {summary?.icon && <Icon name={summary.icon} color={summary.color} />}
      <View style={styles.texts}>
        {index !== undefined && <SummaryLabel>Appliance {index + 1}</SummaryLabel>}
        <P color={applianceType ? 'black' : 'mid'} testID="appliance-item-type">
          {applianceType || 'Appliance'}
        </P>
        {summary && !!make && <P>{make}</P>}
        {verdict && (
          <P color={verdict.color} testID="appliance-item-bottom-text">
            <Strong>{verdict.text}</Strong>
          </P>
        )}
        {summary && summary.text !== 'Tap to Add' && <P color={summary.color}>{summary.text}</P>}
      </View>
      <Icon name="arrowRight" color="action" />
    </Touchable>
  );
}

/** By the engineer's answer to "Is it safe to use?". */
export function getSafetyVerdict({ applianceSafe }: Values) {
  if (applianceSafe === 'YES') return { text: 'Safe', color: 'success' } as const;
  if (applianceSafe === 'NO') return { text: 'Not Safe', color: 'error' } as const;
  return { text: 'N/A', color: 'mid' } as const;
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space[4],
    padding: space[4],
    backgroundColor: colors.background.white,
  },
  texts: { flex: 1, rowGap: space[1] },
});
