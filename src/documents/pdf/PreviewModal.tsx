import { StyleSheet, View } from 'react-native';
import { env } from '@/core/env';
import { PageSheet } from '@/ui/frame/PageSheet';
import { PdfView } from '@/ui/frame/PdfView';
import { P, Strong } from '@/ui/kit/P';
import { theme } from '@/ui/theme';

type Props = { address: string; onClose(): void };

/** A document as the customer will see it. */
export const PreviewModal = ({ address, onClose }: Props) => (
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
