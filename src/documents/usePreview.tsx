import type { ApolloClient } from '@apollo/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDataClient } from '@/core/data/client';
import { env } from '@/core/env';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuth } from '@/core/session/AuthProvider';
import { whenWritten } from '@/core/writes/turns';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { fetchInTime } from '@/device/fetchInTime';
import { openWeb } from '@/device/links';
import { PageSheet } from '@/ui/frame/PageSheet';
import { PdfView } from '@/ui/frame/PdfView';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';
import { readAnswer, type DocumentDescription } from './description';

type Options = {
  /** Hears of every PDF that was opened. */
  onShown?(): void;
  failure?: string;
  /** Leaves the PDF to another app. */
  opensOutside?: boolean;
};

/**
 * What "Preview" does, whether it is under way, and the sheet that shows the PDF: draw that with the
 * screen.
 */
export function usePreview(
  kind: DocumentDescription,
  id: string,
  { onShown, failure = kind.texts.notPreviewed, opensOutside }: Options = {},
) {
  const client = useDataClient();
  const tellFailure = useTellFailure();
  const { accessToken } = useAuth();
  const { rawNavigation } = useNavigation();
  const [address, setAddress] = useState<string>();

  const [preview, isBusy] = useAsyncAction(() => findPdf(kind, id, client, accessToken), {
    onComplete(found) {
      // The engineer has gone on, and may be typing by now.
      if (!rawNavigation.isFocused()) return;
      if (opensOutside) void openWeb(found);
      else setAddress(found);
      onShown?.();
    },
    onError: (error) => tellFailure(error, failure),
  });

  const sheet = address && <PreviewModal address={address} onClose={() => setAddress(undefined)} />;
  return [preview, isBusy, sheet] as const;
}

type Props = { address: string; onClose(): void };

/** A document as the customer will see it. */
const PreviewModal = ({ address, onClose }: Props) => (
  <PageSheet
    title="Preview"
    onClose={onClose}
    close={{ title: 'Close', onPress: onClose }}
    body="fixed"
  >
    <View style={styles.page}>
      <PdfView address={address} />
    </View>
    <View style={styles.footer}>
      <P size={1} color="action">
        Powered by Zervio
      </P>
      <P size={1} color="dark" align="center">
        If you have any technical issues with this please get in touch at{' '}
        <Strong color="black">{env.ZERVIO_SUPPORT_EMAIL}</Strong>
      </P>
    </View>
  </PageSheet>
);

/**
 * Has the gateway render a document, and follows its link to the open address of the PDF: the link
 * itself opens only with the engineer's token, which no viewer sends.
 */
async function findPdf(
  kind: Pick<DocumentDescription, 'pdf'>,
  id: string,
  client: ApolloClient,
  readToken: () => string | undefined,
) {
  await whenWritten(id);
  const mutation = kind.pdf.document;
  const { data } = await client.mutate({ mutation, variables: { id, preview: true } });
  const link = readAnswer(kind.pdf, data)?.[kind.pdf.link];
  if (!link) throw new Error('The gateway answered without a link to the PDF');

  // Only now: rendering may have brought a new token.
  const response = await fetchInTime(link, { headers: { Authorization: `Bearer ${readToken()}` } });
  if (!response.ok) throw new Error(`The PDF's link answered ${response.status}`);
  return response.url;
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  page: { flex: 1, margin: space[4], backgroundColor: colors.background.white },
  footer: {
    alignItems: 'center',
    gap: space[2],
    paddingHorizontal: space[4],
    paddingBottom: space[4],
  },
});
