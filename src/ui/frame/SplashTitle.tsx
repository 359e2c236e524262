import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsImpersonated } from '@/core/services/userContext';
import { theme } from '@/ui/theme';
import { Heading1, Heading2 } from '../kit/Heading';

export const SPLASH_TITLE_HEIGHT = 70;
const SPACE_BESIDE = theme.tokens.space[3];
const WIDTH_OF_LARGE_LETTER = 19;

/** The large title at the head of a screen's content. What is too long for one line takes two smaller ones. */
export function SplashTitle({ title }: { title: string }) {
  const width = useWindowDimensions().width - 2 * SPACE_BESIDE;
  const isLong = title.length * WIDTH_OF_LARGE_LETTER > width;
  const Heading = isLong ? Heading2 : Heading1;
  return (
    <View style={[styles.block, useIsImpersonated() && styles.impersonated]}>
      <Heading aria-level={1} numberOfLines={isLong ? 2 : 1}>
        {title}
      </Heading>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    height: SPLASH_TITLE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACE_BESIDE,
  },
  impersonated: { backgroundColor: theme.tokens.colors.background.mid },
});
