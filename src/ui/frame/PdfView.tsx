import type { ErrorLike } from '@apollo/client';
import { File, Paths } from 'expo-file-system';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import type { Query } from '@/api/queryResults';
import { randomUUID } from '@/device/randomUUID';
import { Spinner } from '../kit/Spinner';
import { ErrorGuard } from './ErrorGuard';

/** The pages of a PDF, to scroll and to zoom. Fills the box that it is given. */
export function PdfView({ address }: { address: string }) {
  const file = useLocalCopy(address);
  return (
    <ErrorGuard query={file} message="Failed to load the PDF">
      {file.data && <PdfRendererView source={file.data} style={styles.pages} />}
      {file.loading && <Spinner fill />}
    </ErrorGuard>
  );
}

/** Phones draw only files of their own. This one goes with the view: it may hold a customer's name. */
function useLocalCopy(address: string): Query<string> {
  const [copy, setCopy] = useState<{ data?: string; error?: ErrorLike }>({});
  const download = useMemo(() => createDownload(address), [address]);

  const refetch = useCallback(
    () =>
      download.start().then(
        (data) => setCopy({ data }),
        (error: ErrorLike) => setCopy({ error }),
      ),
    [download],
  );
  useEffect(() => {
    const started = refetch();
    return () => void started.then(download.remove);
  }, [download, refetch]);

  return { ...copy, loading: !copy.data && !copy.error, refetch };
}

function createDownload(address: string) {
  const file = new File(Paths.cache, `${randomUUID()}.pdf`);
  return {
    start: async () => (await File.downloadFileAsync(address, file, { idempotent: true })).uri,
    remove() {
      if (file.exists) file.delete();
    },
  };
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
