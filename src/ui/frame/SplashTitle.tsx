import { StyleSheet, View } from 'react-native';
import { Heading1, Heading2 } from '@/ui/kit';
import { theme } from '@/ui/theme';

export const SPLASH_TITLE_HEIGHT = 70;

/** The large title at the head of a screen's content. */
export function SplashTitle({ title }: { title: string }) {
  // The largest size holds about this many letters on a narrow phone.
  const Heading = title.length > 17 ? Heading2 : Heading1;
  return (
    <View style={styles.block}>
      <Heading aria-level={1} numberOfLines={1}>
        {title}
      </Heading>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    height: SPLASH_TITLE_HEIGHT,
    padding: theme.tokens.space[3],
    justifyContent: 'center',
  },
});
