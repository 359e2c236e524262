import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { Card } from './Card';
import { P } from './P';
import { Stack } from './Stack';
import { TextLink } from './TextLink';

type InfoCardProps = { infoText?: string; linkText?: string; onPress?: () => void };

/** Explains a list, and may lead to more. */
export function InfoCard({ infoText, linkText, onPress }: InfoCardProps) {
  if (!infoText) return null;
  return (
    <View style={styles.room}>
      <Card>
        <Stack spaceBetween={4}>
          <P>{infoText}</P>
          {linkText && onPress && (
            <TextLink onPress={onPress} style={styles.link}>
              {linkText}
            </TextLink>
          )}
        </Stack>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { margin: theme.tokens.space[4] },
  link: { alignItems: 'flex-start' },
});
