import { useState } from 'react';
import { useDataClient } from '@/core/data/useDataClient';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuth } from '@/core/session/AuthProvider';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { openWeb } from '@/device/links';
import type { DocumentDescription } from '../description';
import { findPdf } from './findPdf';
import { PreviewModal } from './PreviewModal';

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
