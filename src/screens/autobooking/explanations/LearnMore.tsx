import { StyleSheet } from 'react-native';
import type { AutobookTopic } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { TextLink } from '@/ui/kit/TextLink';

/** Leads to the explanation of one topic. */
export function LearnMore({ topic, children }: { topic: AutobookTopic; children: string }) {
  const { navigate } = useNavigation();
  return (
    <TextLink
      style={styles.link}
      onPress={() => navigate('AutobookEducationalGenericModal', { modalName: topic })}
    >
      {children}
    </TextLink>
  );
}

const styles = StyleSheet.create({ link: { alignItems: 'flex-start' } });
