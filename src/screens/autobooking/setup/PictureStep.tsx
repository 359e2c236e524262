import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '@/ui/frame/Screen';
import { Heading2 } from '@/ui/kit/Heading';
import { theme } from '@/ui/theme';
import { palette } from '@/ui/theme/palette';

type Props = {
  header: string;
  /** How far the track is, such as "1/3". The first page has neither that nor a way back. */
  progress?: string;
  picture: ReactNode;
  /** Width by height; without it the picture fills its place. */
  pictureRatio?: number;
  title: string;
  busy?: boolean;
  children: ReactNode;
  testID: string;
};

/** A page of the older set-up: a picture, a few words and what to choose. */
export const PictureStep = ({
  header,
  progress,
  picture,
  pictureRatio,
  title,
  children,
  ...screen
}: Props) => (
  <Screen
    {...screen}
    title={header}
    smallTitle
    subTitle={progress}
    back={progress !== undefined}
    body="fixed"
  >
    <LinearGradient colors={[palette.blue.dark, palette.blue.light]} style={styles.picture}>
      <View style={pictureRatio ? { width: '100%', aspectRatio: pictureRatio } : styles.filled}>
        {picture}
      </View>
    </LinearGradient>
    <View style={styles.words}>
      <Heading2 align="center">{title}</Heading2>
      {children}
    </View>
  </Screen>
);

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  picture: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  filled: { flex: 1 },
  // Half of the screen, or more where the letters are large: the buttons are the only way on.
  words: {
    minHeight: '50%',
    justifyContent: 'space-evenly',
    gap: space[2],
    padding: space[4],
    backgroundColor: colors.background.white,
  },
});
