import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { trackCertificatePreviewed } from '@/documents/certificates/certificateEvents';
import type { DocumentName } from '@/documents/description';
import { trackInvoice } from '@/documents/invoices/invoiceEvents';
import { documentKinds } from '@/documents/kinds';
import { usePreview } from '@/documents/pdf/usePreview';
import { InvoiceCard } from '@/documents/summary/InvoiceCard';
import { QuoteCard } from '@/documents/summary/QuoteCard';
import { RecordCard } from '@/documents/summary/RecordCard';
import { ActionList } from '@/ui/kit/ActionList';
import { Selectable } from '@/ui/kit/Selectable';
import { theme } from '@/ui/theme';

type Card = {
  draw(file: any): ReactNode;
  trackPreviewed?(file: any, client: ApolloClient): void;
};

const cards: Record<DocumentName, Card> = {
  invoices: {
    draw: (invoice) => <InvoiceCard item={invoice} />,
    trackPreviewed: (invoice, client) => void trackInvoice('Invoice previewed', invoice, client),
  },
  quotes: { draw: (quote) => <QuoteCard item={quote} /> },
  records: {
    draw: (record) => <RecordCard record={record} />,
    trackPreviewed: (record, client) => void trackCertificatePreviewed(record, client),
  },
};

type Props = {
  type: DocumentName;
  file: { id: string };
  isSelected: boolean;
  /** Left out for the file that is sent in any case. */
  onToggle?(): void;
};

/** A file to send, with a look at what the customer will get. */
export function AttachmentCard({ type, file, isSelected, onToggle }: Props) {
  const client = useApolloClient();
  const kind = documentKinds[type];
  const { draw, trackPreviewed } = cards[type];
  const [preview, isRendering, sheet] = usePreview(kind, file.id, {
    failure: 'An error occurred while trying to preview this file',
    onShown: () => trackPreviewed?.(file, client),
    opensOutside: Platform.OS === 'android',
  });
  return (
    <View style={styles.card}>
      <Selectable
        visible
        initialVisible
        selected={isSelected}
        onPress={onToggle}
        accessibilityLabel={`Send this ${kind.word}`}
      >
        {draw(file)}
      </Selectable>
      <View style={styles.actions}>
        <ActionList
          actions={[
            {
              label: 'Preview',
              color: 'action',
              busy: isRendering,
              onPress: () => void preview(),
              testID: 'preview-recent-file',
            },
          ]}
        />
      </View>
      {sheet}
    </View>
  );
}

const { space, colors, borderRadius } = theme.tokens;
const styles = StyleSheet.create({
  card: { borderRadius: borderRadius.medium, backgroundColor: colors.background.white },
  actions: {
    alignItems: 'flex-end',
    paddingHorizontal: space[4],
    paddingVertical: space[3],
    borderTopWidth: 1,
    borderColor: colors.border.grey,
  },
});
