import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useAuth } from '@/core/session/AuthProvider';
import { mainToasts } from '@/core/toast';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { errorReporter } from '@/device/errorReporter';
import type { DocumentDescription } from '../description';
import { findPdf } from './findPdf';
import { PreviewModal } from './PreviewModal';

/**
 * What "Preview" does, whether it is under way, and the sheet that shows the PDF: draw that with the
 * screen. `onShown` hears of every PDF that was opened.
 */
export function usePreview(kind: DocumentDescription, id: string, onShown?: () => void) {
  const client = useApolloClient();
  const { accessToken } = useAuth();
  const [address, setAddress] = useState<string>();

  const [preview, isBusy] = useAsyncAction(() => findPdf(kind, id, client, accessToken), {
    onComplete(found) {
      setAddress(found);
      onShown?.();
    },
    onError(error) {
      errorReporter.captureException(error);
      mainToasts.showToast(kind.texts.notPreviewed, { mode: 'error' });
    },
  });

  const sheet = address && <PreviewModal address={address} onClose={() => setAddress(undefined)} />;
  return [preview, isBusy, sheet] as const;
}
