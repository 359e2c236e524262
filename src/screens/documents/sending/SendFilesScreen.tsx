import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { documentKinds } from '@/documents/kinds';
import { noAttachments } from '@/documents/sending/attachments';
import { useDocument } from '@/documents/useDocument';
import { Screen } from '@/ui/frame/Screen';
import { CTAButton } from '@/ui/kit/CTAButton';
import { P, Strong } from '@/ui/kit/P';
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
      query={useDocument(kind, id)}
      failure={kind.texts.notLoaded}
      footer={
        <CTAButton testID="next-button" onPress={next}>
          Next
        </CTAButton>
      }
    >
      {(file) => (
        <Stack spaceBetween={3} style={styles.column}>
          <P>
            <Strong>You&apos;re about to send the following file</Strong>
          </P>
          <AttachmentCard type={attachmentType} file={file} isSelected />
          {contactId && (
            <RelatedFiles
              contactId={contactId}
              sentId={id}
              selected={selected}
              onChange={setSelected}
            />
          )}
        </Stack>
      )}
    </Screen>
  );
}

/** The next screen shows the logo under the text. */
function usePreloadedLogo() {
  const logo = useTradespersonDetails().data?.tradesperson?.companyLogoUrl;
  useEffect(() => {
    if (logo) Image.prefetch(logo).catch(() => {});
  }, [logo]);
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  column: { paddingHorizontal: space[3], paddingBottom: space[4] },
});
