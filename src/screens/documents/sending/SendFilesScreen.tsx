import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useNavigation, useRouteParams } from '@/core/navigation/useNavigation';
import { documentKinds } from '@/documents/kinds';
import { noAttachments } from '@/documents/sending/attachments';
import { useDocument } from '@/documents/useDocument';
import { Fallback } from '@/ui/frame/Fallback';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P, Strong } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { AttachmentCard } from './AttachmentCard';
import { RelatedFiles } from './RelatedFiles';

/** What goes to the customer: one document, and what else they may want to have. */
export function SendFilesScreen() {
  const params = useRouteParams('SendFiles');
  const { id, attachmentType, contactId } = params;
  const kind = documentKinds[attachmentType];
  const { navigate } = useNavigation();
  const file = useDocument(kind, id);
  const [selected, setSelected] = useState(noAttachments);
  usePreloadedLogo();

  const next = () =>
    navigate('SendOrShareFilesScreen', { ...params, selectedAttachmentIds: selected });
  return (
    <Screen
      title="Files to send"
      back
      testID="email-files"
      scrollTestID="send-files-screen-view"
      footer={
        <CTAButton testID="next-button" onPress={next}>
          Next
        </CTAButton>
      }
    >
      <Stack spaceBetween={3} style={styles.column}>
        <P>
          <Strong>You&apos;re about to send the following file</Strong>
        </P>
        {file.error && !file.data ? (
          <RetryStrip message={kind.texts.notLoaded} error={file.error} retry={file.refetch} />
        ) : (
          <Fallback query={file} fallback={<WaitingCard />}>
            {(known) => <AttachmentCard type={attachmentType} file={known} isSelected />}
          </Fallback>
        )}
        {contactId && (
          <RelatedFiles
            contactId={contactId}
            sentId={id}
            selected={selected}
            onChange={setSelected}
          />
        )}
      </Stack>
    </Screen>
  );
}

/** As high as a short card, so that little moves when that comes. */
const WaitingCard = () => (
  <View style={styles.waiting}>
    <Spinner />
  </View>
);

/** The next screen shows the logo under the text. */
function usePreloadedLogo() {
  const logo = useTradespersonDetails().data?.tradesperson?.companyLogoUrl;
  useEffect(() => {
    if (logo) Image.prefetch(logo).catch(() => {});
  }, [logo]);
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  column: { paddingHorizontal: space[3], paddingBottom: space[4] },
  waiting: {
    height: 188,
    justifyContent: 'center',
    borderRadius: borderRadius.medium,
    backgroundColor: colors.background.white,
  },
});
