import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTradespersonJobTypes } from '@/api/generated/TradespersonJobTypes';
import { useParseQuery } from '@/api/queryResults';
import { calculateDurationLabel } from '@/jobs/durations/duration';
import { Screen } from '@/ui/frame/Screen';
import { MenuList } from '@/ui/kit/MenuList';
import { theme } from '@/ui/theme';
import { DurationModal } from './DurationModal';
import { toDurationRows, type DurationRow } from './durationRows';

/** How long each kind of job usually takes this engineer. */
export function EditJobDurationsScreen() {
  const jobTypes = useParseQuery(useTradespersonJobTypes(), toDurationRows);
  const [edited, setEdited] = useState<DurationRow>();
  const [isOpen, setIsOpen] = useState(false);

  const open = (row: DurationRow) => {
    setEdited(row);
    setIsOpen(true);
  };
  return (
    <Screen
      title="Job Durations"
      back={{ accessibilityLabel: 'Back to settings' }}
      query={jobTypes}
      failure="Failed to load job types"
      scrollTestID="job-durations-screen"
    >
      {(rows) => (
        <View style={styles.list}>
          <MenuList>
            {rows.map((row) => (
              <MenuList.Item
                key={row.id}
                testID={`job-type-for-duration-${row.label}`}
                value={calculateDurationLabel(row.duration)}
                iconRight="arrowRight"
                onPress={() => open(row)}
              >
                {row.label}
              </MenuList.Item>
            ))}
          </MenuList>
          {edited && (
            <DurationModal row={edited} isVisible={isOpen} dismiss={() => setIsOpen(false)} />
          )}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { padding: theme.tokens.space[3] } });
