import { StyleSheet, View } from 'react-native';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { useGetUnavailableDates } from './useGetUnavailableDates';
import { isUnavailable } from './week/weeks';

export function UnavailableBanner({ selectedDate }: { selectedDate?: Date }) {
  const periods = useGetUnavailableDates();
  if (!selectedDate || !isUnavailable(selectedDate, periods)) return null;
  return (
    <View style={styles.banner}>
      <P align="center">You've set yourself as unavailable</P>
    </View>
  );
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  banner: { paddingVertical: space[1], backgroundColor: colors.tag.red.background },
});
