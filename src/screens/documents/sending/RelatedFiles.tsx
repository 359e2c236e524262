import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useContactRecentFiles } from '@/api/generated/ContactRecentFiles';
import { useParseQuery } from '@/api/queryResults';
import type { ContactRecentFiles } from '@/api/types';
import {
  attachmentTypes,
  toggleAttachment,
  type SelectedAttachments,
} from '@/documents/sending/attachments';
import { Fallback } from '@/ui/frame/Fallback';
import { RetryStrip } from '@/ui/frame/RetryStrip';
import { P, Strong } from '@/ui/kit/P';
import { Spinner } from '@/ui/kit/Spinner';
import { Stack } from '@/ui/kit/Stack';
import { SummaryLabel } from '@/ui/kit/SummaryItem';
import { theme } from '@/ui/theme';
import { AttachmentCard } from './AttachmentCard';

type Props = {
  contactId: string;
  /** The document that goes in any case. */
  sentId: string;
  selected: SelectedAttachments;
  onChange(selected: SelectedAttachments): void;
};

/** What else the customer has got of late. */
export function RelatedFiles({ contactId, sentId, selected, onChange }: Props) {
  const filter = { contactId };
  const query = useContactRecentFiles({
    variables: {
      invoiceFilters: filter,
      quoteFilters: filter,
      recordFilters: filter,
      paging: { first: 5 },
    },
    fetchPolicy: 'cache-and-network',
  });
  const files = useParseQuery(
    query,
    useCallback((data: ContactRecentFiles) => toRecentFiles(data, sentId), [sentId]),
  );
  if (files.error)
    return (
      <RetryStrip message="Failed to load recent files" error={files.error} retry={files.refetch} />
    );

  return (
    <Fallback query={files} fallback={<Spinner />}>
      {(known) => {
        const types = attachmentTypes.filter((type) => known[type].length > 0);
        return (
          types.length > 0 && (
            <Stack spaceBetween={3}>
              <P>
                <Strong>Related files you may want to include</Strong>
              </P>
              {types.map((type) => (
                <Stack key={type} spaceBetween={2}>
                  <View style={styles.band}>
                    <SummaryLabel textTransform="uppercase">{type}</SummaryLabel>
                  </View>
                  {known[type].map((file) => (
                    <AttachmentCard
                      key={file.id}
                      type={type}
                      file={file}
                      isSelected={selected[type].includes(file.id)}
                      onToggle={() => onChange(toggleAttachment(selected, type, file.id))}
                    />
                  ))}
                </Stack>
              ))}
            </Stack>
          )
        );
      }}
    </Fallback>
  );
}

type Edge<Node> = { node?: Node | null } | null;

/** The contact's latest documents by kind, without the one that is being sent anyway. */
function toRecentFiles({ tradesperson }: ContactRecentFiles, sentId: string) {
  const read = <Node extends { id: string }>(list?: { edges?: Edge<Node>[] | null } | null) =>
    (list?.edges ?? []).flatMap((edge) => (edge?.node && edge.node.id !== sentId ? edge.node : []));
  return {
    invoices: read(tradesperson?.invoices),
    quotes: read(tradesperson?.quotes),
    records: read(tradesperson?.records),
  };
}

const { space, colors } = theme.tokens;
const styles = StyleSheet.create({
  // From one edge of the screen to the other.
  band: {
    marginHorizontal: -space[3],
    paddingHorizontal: space[3],
    paddingVertical: space[2],
    backgroundColor: colors.background.light,
  },
});
