import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useParseQuery } from '@/api/queryResults';
import type { TradespersonDetails } from '@/api/types';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import type { EmailTexts } from '@/documents/sending/delivery';
import { generateEmailContent, generateEmailSubject } from '@/documents/sending/texts';
import { useSendEmail } from '@/documents/sending/useSendEmail';
import { useShareFiles } from '@/documents/sending/useShareFiles';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { DividerComponent } from '@/ui/kit/dividers';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { EmailText } from './EmailText';
import { Recipients } from './Recipients';
import { useRecipients } from './useRecipients';

type Engineer = NonNullable<TradespersonDetails['tradesperson']>;
const toEngineer = ({ tradesperson }: TradespersonDetails) => tradesperson!;

/** Who gets the files, with which words, and by which way. */
export function SendOrShareFilesScreen() {
  const engineer = useParseQuery(useTradespersonDetails(), toEngineer);
  return (
    <Screen
      title="Send"
      back
      testID="send-or-share-files-screen"
      query={engineer}
      failure="Failed to load your details"
    >
      {(known) => <SendForm engineer={known} />}
    </Screen>
  );
}

function SendForm({ engineer }: { engineer: Engineer }) {
  const { contactId, ...files } = useRouteParams('SendOrShareFilesScreen');
  const { goBack } = useNavigation();
  const { checkNetworkBeforePress } = useNetworkCheck();
  const recipients = useRecipients(contactId);
  const { customers } = recipients;

  // Until they are edited, the texts follow the recipients.
  const [edited, setEdited] = useState<Partial<EmailTexts>>({});
  const selectedAttachments = files.selectedAttachmentIds;
  const texts: EmailTexts = {
    subject: generateEmailSubject(engineer),
    body: generateEmailContent({ customers, selectedAttachments, engineer }),
    ...edited,
  };

  const delivery = { files, customers, engineer };
  const [send, isSending] = useSendEmail();
  const [share, isSharing] = useShareFiles();
  return (
    <View>
      <BusyOverlay busy={isSending || isSharing} />
      <Stack spaceBetween={6} style={styles.column}>
        <Recipients {...recipients} />
        <EmailText
          texts={texts}
          onChange={(typed) => setEdited((before) => ({ ...before, ...typed }))}
          logo={engineer.companyLogoUrl}
        />
        <Stack spaceBetween={4} style={styles.buttons}>
          <CTAButton
            testID="send-as-email-button"
            busy={isSending}
            onPress={checkNetworkBeforePress(() => send(delivery, texts))}
          >
            Send as Email
          </CTAButton>
          <DividerComponent width={3} middleLabel="OR" />
          <CTAButton
            variant="white"
            busy={isSharing}
            onPress={checkNetworkBeforePress(() => share(delivery))}
          >
            Share
          </CTAButton>
          <CTAButton variant="destructive" onPress={goBack}>
            Cancel
          </CTAButton>
        </Stack>
      </Stack>
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { paddingTop: space[3], paddingBottom: space[8] },
  buttons: { paddingHorizontal: space[4] },
});
