import { StyleSheet } from 'react-native';
import type { TextColorKey } from '@/ui/kit/colorStyles';
import { P } from '@/ui/kit/P';
import { getAutobookDaysColor } from '../rules';

export type StatusInfo = { label?: string; color?: TextColorKey };

const IN_AUTOBOOK = 'In Autobook';

/** A card's status; the days that a job has spent in autobook turn from green to red. */
export function StatusText({ label = '', color, testID }: StatusInfo & { testID?: string }) {
  const isInAutobook = label.includes(IN_AUTOBOOK);
  return (
    <P color={color} testID={testID} align="right" style={styles.status}>
      {isInAutobook ? IN_AUTOBOOK : label}
      {isInAutobook && <P color={getAutobookDaysColor(label)}>{label.replace(IN_AUTOBOOK, '')}</P>}
    </P>
  );
}

// On a narrow phone it takes a second line, and what stands beside it stays whole.
const styles = StyleSheet.create({ status: { flexShrink: 1, marginLeft: 'auto' } });
