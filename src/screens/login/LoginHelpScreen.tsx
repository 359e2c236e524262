import { StyleSheet, View } from 'react-native';
import { env } from '@/core/env';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { Heading2 } from '@/ui/kit/Heading';
import { P } from '@/ui/kit/P';
import { theme } from '@/ui/theme';

const advice = [
  'Wait ten minutes. Sometimes emails take a little while.',
  'Check your Spam (mark it as ‘Not Spam’ if it’s there).',
  'In Gmail check your promotions folder (and please move them into your main folder).',
  `If none of that works, please send an email to ${env.ZERVIO_SUPPORT_EMAIL} from your registered email address and we’ll get you up and running!`,
];

export function LoginHelpScreen() {
  return (
    <ModalScreen title="Login Help" testID="screen-loginhelp">
      <View style={styles.page}>
        <Heading2>I didn't get my email</Heading2>
        <P>First please check you’ve entered the correct email address. It’s easy to mistype!</P>
        <Heading2>If it's correct</Heading2>
        {advice.map((text, index) => (
          <View key={text} style={styles.item}>
            <P>{index + 1}.</P>
            <P flex="flexibile">{text}</P>
          </View>
        ))}
      </View>
    </ModalScreen>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  page: { gap: space[4], padding: space[4], paddingBottom: space[8] },
  item: { flexDirection: 'row', gap: space[2] },
});
