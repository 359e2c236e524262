import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Query } from '@/api/queryResults';
import { ErrorGuard } from '@/ui/frame/ErrorGuard';
import { Heading3 } from '@/ui/kit/Heading';
import { Micro } from '@/ui/kit/Micro';
import { theme } from '@/ui/theme';
import { column, columns, LABEL_WIDTH, ROW_HEIGHT, SlotRow } from './SlotRow';
import type { SlotDay } from './slots';

type Props = {
  title: string;
  query: Pick<Query<unknown>, 'error' | 'refetch'>;
  failure: string;
  days: SlotDay[];
  /** In place of the days. */
  children?: ReactNode;
};

/** A week's slots under their hours. It is as high while they load, so that nothing jumps. */
export const SlotWeek = ({ title, query, failure, days, children }: Props) => (
  <View style={styles.week}>
    <View style={styles.title}>
      <Heading3 aria-level={2} bold="normal">
        {title}
      </Heading3>
    </View>
    <ErrorGuard
      query={query}
      message={failure}
      // Slots that are known can be changed, whether or not they could be fetched again.
      filterErrors={days.some(({ slots }) => slots) ? () => false : 'all'}
    >
      {children}
      <View style={styles.hours}>
        {days[0]?.slots &&
          ['8-12', '12-16', '16-20'].map((hours) => (
            <View key={hours} style={column}>
              <Micro color="dark" align="center">
                {hours}
              </Micro>
            </View>
          ))}
      </View>
      {days.map((day) => (
        <SlotRow key={day.key} day={day} />
      ))}
    </ErrorGuard>
  </View>
);

const TITLE_HEIGHT = 40;
const HOURS_HEIGHT = 24;
export const WEEK_HEIGHT = TITLE_HEIGHT + HOURS_HEIGHT + 7 * ROW_HEIGHT;

const styles = StyleSheet.create({
  week: { height: WEEK_HEIGHT, paddingHorizontal: theme.tokens.space[4] },
  title: { height: TITLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  hours: { ...columns, height: HOURS_HEIGHT, paddingLeft: LABEL_WIDTH },
});
