import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useDataClient } from '@/core/data/client';
import type { DocumentName } from '@/documents/description';
import { documentKinds } from '@/documents/kinds';
import { InvoiceCard } from '@/documents/summary/InvoiceCard';
import { QuoteCard } from '@/documents/summary/QuoteCard';
import { RecordCard } from '@/documents/summary/RecordCard';
import { usePreview } from '@/documents/usePreview';
import type { JobTag } from '@/jobs/job';
import { ActionList } from '@/ui/kit/ActionList';
import { Selectable } from '@/ui/kit/Selectable';
import { theme } from '@/ui/theme';

const drawn: Record<DocumentName, (file: any) => ReactNode> = {
  invoices: (invoice) => <InvoiceCard item={invoice} />,
  quotes: (quote) => <QuoteCard item={quote} />,
  records: (record) => <RecordCard record={record} />,
};

type Props = {
  type: DocumentName;
  file: { id: string; tags?: JobTag[] | null };
  isSelected: boolean;
  /** Left out for the file that is sent in any case. */
  onToggle?(): void;
};

/** A file to send, with a look at what the customer will get. */
export function AttachmentCard({ type, file, isSelected, onToggle }: Props) {
  const client = useDataClient();
  const kind = documentKinds[type];
  const [preview, isRendering, sheet] = usePreview(kind, file.id, {
    failure: 'An error occurred while trying to preview this file',
    // Of quotes only the details tell.
    onShown: () => type !== 'quotes' && kind.trackPreviewed(file.id, file, client),
    opensOutside: Platform.OS === 'android',
  });
  return (
    <View style={styles.card}>
      <Selectable
        visible
        initialVisible
        selected={isSelected}
        onPress={onToggle}
        accessibilityLabel={`Send this ${kind.word} ${(file.tags ?? []).map(({ label }) => label).join(' ')}`}
      >
        {drawn[type](file)}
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
