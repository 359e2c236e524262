import { StyleSheet, View } from 'react-native';
import { Heading3 } from '@/ui/kit/Heading';
import { Spinner } from '@/ui/kit/Spinner';
import { theme } from '@/ui/theme';

/** Takes all the room while contacts are on their way. */
export const ImportContactsLoading = ({ message }: { message: string }) => (
  <View role="status" style={styles.room}>
    <Spinner size="large" color="dark" />
    <Heading3 color="dark" align="center">
      {message}
    </Heading3>
  </View>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  room: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[4],
    padding: space[4],
    backgroundColor: colors.background.grey,
  },
});
