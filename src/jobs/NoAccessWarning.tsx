import { StyleSheet } from 'react-native';
import { env } from '@/core/env';
import { openWeb } from '@/device/links';
import { BaseText } from '@/ui/kit/BaseText';
import { Notification } from '@/ui/kit/Notification';

type Props = { messageForResolution?: string | null; action?: string | null };

/** Why the partner's jobs are out of reach, and what the engineer can do about it. */
export function NoAccessWarning({ messageForResolution, action }: Props) {
  return (
    <Notification variant="warning">
      {messageForResolution ||
        'You cannot access Brightwell Cover jobs at this time. Please contact Brightwell Cover team to restore access.'}
      {action === 'contact' && '\nContact Brightwell Cover for more information.'}
      {action === 'wait' &&
        '\nCheck back in later or contact Brightwell Cover for more information.'}
      {action === 'login' && (
        <>
          {'\nLog into the '}
          <BaseText role="link" onPress={() => openWeb(env.NETWORK_PORTAL_URL)} base={styles.link}>
            Network Portal
          </BaseText>
        </>
      )}
    </Notification>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
