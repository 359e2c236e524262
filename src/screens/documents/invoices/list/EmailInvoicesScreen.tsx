import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useRouteParams } from '@/core/navigation/useNavigation';
import { mainToasts } from '@/core/toast';
import { counted } from '@/ui/counted';
import { BusyOverlay } from '@/ui/frame/BusyOverlay';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { Inline } from '@/ui/kit/Inline';
import { Input } from '@/ui/kit/Input';
import { P } from '@/ui/kit/P';
import { PressableOpacity } from '@/ui/kit/PressableOpacity';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { firstTexts } from './reportEmail';
import { useEmailReports } from './useEmailReports';

/** The email that brings the engineer the reports of the ticked invoices. */
export function EmailInvoicesScreen() {
  const { invoiceIds } = useRouteParams('EmailInvoices');
  const engineer = useTradespersonDetails().data?.tradesperson;
  const [texts, setTexts] = useState(firstTexts);
  const { send, isSending, problems } = useEmailReports(invoiceIds);

  return (
    <ModalScreen
      testID="screen-email-invoices"
      title="Email invoices"
      action={{ title: 'Send', onPress: () => void send(texts), isBusy: isSending }}
    >
      {/* The way back stays open: a bad connection can keep the answer for long. */}
      <BusyOverlay busy={isSending} />
      <Stack dividers>
        <PressableOpacity
          onPress={() => mainToasts.showToast('This field can not be changed', { mode: 'error' })}
        >
          <View style={styles.fixed}>
            <Input label="To" value={engineer?.emailAddress ?? ''} editable={false} />
          </View>
        </PressableOpacity>
        <View>
          <Input
            testID="text-email"
            label="Cc (space separated)"
            type="email-address"
            multiple
            autoCapitalize="none"
            autoCorrect={false}
            value={texts.copies}
            onValueChange={(copies) => setTexts({ ...texts, copies })}
          />
          <Problem text={problems.copies} />
        </View>
        <View>
          <Input
            label="Subject"
            value={texts.subject}
            onValueChange={(subject) => setTexts({ ...texts, subject })}
          />
          <Problem text={problems.subject} />
        </View>
        <Inline align="center" spaceBetween={2} style={styles.count}>
          <Icon name="clipboard" color="black" />
          <Heading3>{counted(invoiceIds.length, 'invoice')}</Heading3>
        </Inline>
        <Input
          label="Message (optional)"
          multiline
          returnKeyType="default"
          value={texts.message}
          onValueChange={(message) => setTexts({ ...texts, message })}
        />
      </Stack>
    </ModalScreen>
  );
}

const Problem = ({ text }: { text?: string }) =>
  text && (
    <View role="alert" style={styles.problem}>
      <P color="error" align="right">
        {text}
      </P>
    </View>
  );

const { space } = theme.tokens;
const styles = StyleSheet.create({
  fixed: { pointerEvents: 'none' },
  problem: { paddingHorizontal: space[4], paddingBottom: space[3] },
  count: { padding: space[4] },
});
