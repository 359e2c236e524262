import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation/useNavigation';
import { InvoiceCard } from '@/documents/summary/InvoiceCard';
import { QuoteCard } from '@/documents/summary/QuoteCard';
import { RecordCard } from '@/documents/summary/RecordCard';
import { Heading3 } from '@/ui/kit/Heading';
import { theme } from '@/ui/theme';
import type { JobDetails } from '../useJobInfoScreenData';

/** All documents of a private job. */
export function JobLinkedEntities({ data: { job } }: { data: JobDetails }) {
  const { quotes, invoices, records } = job;
  const { navigate } = useNavigation();
  return (
    <>
      <Linked heading="Linked Quotes" documents={quotes}>
        {(item) => (
          <QuoteCard item={item} onPress={() => navigate('QuoteDetails', { quoteId: item.id })} />
        )}
      </Linked>
      <Linked heading="Linked Invoices" documents={invoices}>
        {(item) => (
          <InvoiceCard
            item={item}
            onPress={() => navigate('PrivateInvoiceDetails', { invoiceId: item.id })}
          />
        )}
      </Linked>
      <Linked heading="Linked Certificates" documents={records}>
        {(record) => (
          <RecordCard
            record={record}
            onPress={() => navigate('RecordDetails', { recordId: record.id })}
          />
        )}
      </Linked>
    </>
  );
}

type LinkedProps<Document> = {
  heading: string;
  documents?: Document[] | null;
  children(document: Document): ReactNode;
};

function Linked<Document extends { id: string }>({
  heading,
  documents,
  children,
}: LinkedProps<Document>) {
  if (!documents?.length) return null;
  return (
    <View style={styles.section}>
      <Heading3 bold>{heading}</Heading3>
      {documents.map((document) => (
        <View key={document.id}>{children(document)}</View>
      ))}
    </View>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({ section: { gap: space[3], marginTop: space[4] } });
