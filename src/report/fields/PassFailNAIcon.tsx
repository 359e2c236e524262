import { View } from 'react-native';
import { Icon } from '@/ui/kit/Icon';
import { Micro } from '@/ui/kit/Micro';

/** The outcome of a check, as a mark; nothing for what is none. */
export function PassFailNAIcon({ status }: { status?: string }) {
  if (status === 'PASS' || status === 'FAIL') {
    const isPassed = status === 'PASS';
    return (
      <View accessible role="img" aria-label={isPassed ? 'Pass' : 'Fail'}>
        <Icon name={isPassed ? 'tick' : 'cross'} color={isPassed ? 'success' : 'error'} />
      </View>
    );
  }
  if (status !== 'N/A') return null;
  return (
    <Micro testID="na-icon" color="dark">
      N/A
    </Micro>
  );
}
