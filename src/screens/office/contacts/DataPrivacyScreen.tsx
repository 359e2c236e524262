import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { Card } from '@/ui/kit/Card';
import { Heading2, Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Margin } from '@/ui/kit/layout';
import { Stack } from '@/ui/kit/Stack';

const dataPrivacyMessage =
  'Rest assured, any information you add here will remain private and will not be shared outside of the Zervio app.';

export function DataPrivacyScreen() {
  const { goBack } = useNavigation();
  return (
    <ModalScreen
      title="Data Privacy"
      close={false}
      action={{ title: 'OK', onPress: goBack }}
      testID="screen-dataprivacy"
    >
      <Margin vertical={4} horizontal={4}>
        <Card color="grey">
          <Stack spaceBetween={4} spaceBefore={4} spaceAfter={4} style={styles.centred}>
            <Icon name="lock" color="success" width={100} height={100} />
            <Heading2 align="center">We keep your data private</Heading2>
            <Heading3 color="dark" align="center">
              {dataPrivacyMessage}
            </Heading3>
          </Stack>
        </Card>
      </Margin>
    </ModalScreen>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
