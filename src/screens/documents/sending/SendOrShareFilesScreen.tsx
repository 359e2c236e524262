import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useParseQuery } from '@/api/queryResults';
import type { TradespersonDetails } from '@/api/types';
import { leavingQuestion } from '@/core/navigation/useGoBackConfirmation';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { useNetworkCheck } from '@/core/writes/networkCheck';
import { saysYes } from '@/core/writes/saysYes';
import { useShareFiles } from '@/documents/sending/useShareFiles';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { Screen } from '@/ui/frame/Screen';
import { SPLASH_TITLE_HEIGHT } from '@/ui/frame/SplashTitle';
import { Unfinished } from '@/ui/frame/Unfinished';
import { CTAButton } from '@/ui/kit/CTAButton';
import { DividerComponent } from '@/ui/kit/dividers';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { EmailText } from './EmailText';
import { Recipients } from './Recipients';
import { useEmail, useEmailDraft, useRecipients } from './useEmail';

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
  const draft = useEmailDraft(files, contactId);
  const recipients = useRecipients(draft);
  const { customers, query } = recipients;
  // Until the customers are there, nobody would get the email, and the greeting has no name.
  const isWaiting = !query.data && query.loading;
  const press = (action: () => unknown) => checkNetworkBeforePress(() => isWaiting || action());

  const delivery = { files, customers, engineer };
  const { texts, send, isSending } = useEmail(draft, delivery);
  const [share, isSharing] = useShareFiles();
  const giveUp = async () => {
    if (draft.isChanged() && !(await saysYes(leavingQuestion))) return;
    draft.discard();
    goBack();
  };
  const minHeight = useWindowDimensions().height - useSafeAreaInsets().top - AROUND_EMAIL;
  return (
    <View>
      <BusyOverlay busy={isSending || isSharing} />
      <Stack spaceBetween={6} style={styles.column}>
        {/* It fills the screen: where "Next" was nothing sends it. */}
        <Stack spaceBetween={6} style={{ minHeight }}>
          <Unfinished draft={draft}>
            <Recipients {...recipients} />
            <EmailText texts={texts} onChange={draft.change} logo={engineer.companyLogoUrl} />
          </Unfinished>
        </Stack>
        <Stack spaceBetween={4} style={styles.buttons}>
          <CTAButton
            testID="send-as-email-button"
            busy={isSending || isWaiting}
            onPress={press(send)}
          >
            Send as Email
          </CTAButton>
          <DividerComponent width={3} middleLabel="OR" />
          <CTAButton
            variant="white"
            busy={isSharing || isWaiting}
            onPress={press(() => share(delivery, draft.save))}
          >
            Share
          </CTAButton>
          <CTAButton variant="destructive" onPress={giveUp}>
            Cancel
          </CTAButton>
        </Stack>
      </Stack>
    </View>
  );
}

/** Header, title and gaps, and the edge of the button that shows that there is more. */
const AROUND_EMAIL = 48 + SPLASH_TITLE_HEIGHT + 36 + 12;

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { paddingTop: space[3], paddingBottom: space[8] },
  buttons: { paddingHorizontal: space[4] },
});
