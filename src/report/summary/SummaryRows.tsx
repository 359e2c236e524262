import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { Micro } from '@/ui/kit/Micro';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { PassFailNAIcon } from '../fields/PassFailNAIcon';
import type { SummaryRow } from '../sheet/summaries';

/** What a card says of its section, row by row. */
export const SummaryRows = ({ rows }: { rows: readonly SummaryRow[] }) => (
  <Stack dividers spaceBetween={5}>
    {rows.map((row) => (
      <FieldSummary key={row.title} {...row} />
    ))}
  </Stack>
);

export function FieldSummary({ title, text, status, isMissing, isLong }: SummaryRow) {
  if (isLong)
    return (
      <View>
        <P>{title}</P>
        <P color="dark">{text}</P>
      </View>
    );
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <P>{title}</P>
      </View>
      <View style={styles.value}>
        {text !== undefined && (
          <Micro color="dark" align="right" style={styles.text}>
            {text}
          </Micro>
        )}
        {isMissing && (
          <View accessible role="img" aria-label="Not filled in">
            <Icon name="dash" color="amber" />
          </View>
        )}
        <PassFailNAIcon status={status} />
      </View>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space[3],
  },
  title: { flexShrink: 1 },
  value: { flexDirection: 'row', alignItems: 'center', columnGap: space[2], maxWidth: '50%' },
  text: { flexShrink: 1 },
});
