import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { Screen } from '@/ui/frame/Screen';
import { theme } from '@/ui/theme';
import { JobHistoryCard } from './JobHistoryCard';

export function JobHistoryScreen() {
  const params = useRouteParams('JobHistory');
  return (
    <Screen title="Job History" smallTitle back>
      <View style={styles.content}>
        <JobHistoryCard {...params} shouldRenderTitle={false} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { padding: theme.tokens.space[3] } });
