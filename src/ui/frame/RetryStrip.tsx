import type { ErrorLike } from '@apollo/client';
import { StyleSheet } from 'react-native';
import { useLogErrors } from '@/api/queryResults';
import { useRetry } from '@/core/data/refetch';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { theme } from '@/ui/theme';
import { Icon } from '../kit/Icon';
import { P } from '../kit/P';
import { PressableOpacity } from '../kit/PressableOpacity';
import { Spinner } from '../kit/Spinner';

type Props = { message: string; error?: ErrorLike; retry(): Promise<unknown> };

/** Says that something is missing and leaves the rest in reach; a tap asks for it again. */
export function RetryStrip({ message, error, retry }: Props) {
  useLogErrors({ error });
  // Another failure shows here again.
  const [run, isBusy] = useAsyncAction(useRetry(retry), { onError: () => {} });
  return (
    <PressableOpacity
      accessibilityHint="Tries again"
      aria-busy={isBusy}
      onPress={() => void run()}
      style={styles.strip}
    >
      {isBusy ? <Spinner /> : <Icon name="repeat" color="action" />}
      <P weight="600">{message}</P>
    </PressableOpacity>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: space[2],
    minHeight: 48,
    paddingHorizontal: space[4],
  },
});
