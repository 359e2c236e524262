import { GenerateAttachmentsPdfDocument } from '@/api/generated/GenerateAttachmentsPdf';
import { EmptyAnswerError } from '@/core/data/gatewayErrors';
import type { Draft } from '@/core/drafts/draft';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuth } from '@/core/session/AuthProvider';
import { saysYes } from '@/core/writes/saysYes';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useTellFailure } from '@/core/writes/useTellFailure';
import { useWrite } from '@/core/writes/useWrite';
import { shareContent } from '@/device/share';
import { generateAttachmentsListForRequest } from './attachments';
import type { Delivery } from './delivery';
import { maySend } from './maySend';
import { generateShareContent } from './texts';
import { useDelivered } from './useDelivered';

/** Hands links to the files to another app. They count as sent once they have been shared. */
export function useShareFiles() {
  const finish = useDelivered('share');
  const tellFailure = useTellFailure();
  const { owner } = useAuth();
  const { rawNavigation } = useNavigation();
  const [generate] = useWrite(GenerateAttachmentsPdfDocument, {
    failure: 'Could not generate attachments pdf',
    check({ generateAttachmentsPdf }) {
      if (!generateAttachmentsPdf?.attachments.length)
        throw new EmptyAnswerError('The gateway answered without links');
    },
  });

  async function share(delivery: Delivery, save: Draft['save']) {
    const { files, ...people } = delivery;
    const wanted = generateAttachmentsListForRequest(files);
    if (!(await maySend(owner, wanted))) return;
    const answer = await generate({ input: { attachments: wanted } });
    const attachments = answer?.generateAttachmentsPdf?.attachments;
    // Whoever has left meanwhile shares nothing: it would read "Sent".
    if (!attachments || !rawNavigation.isFocused()) return;
    const ready = wanted.filter(({ attachmentId }) =>
      attachments.some(({ id }) => id === attachmentId),
    );
    if (ready.length < wanted.length && !(await mayLackLinks(ready, wanted))) return;
    const outcome = await shareContent(generateShareContent({ ...people, attachments }));
    if (outcome === 'shared') {
      await save(async () => outcome);
      await finish(delivery, ready);
    }
  }

  return useAsyncAction(share, {
    onError: (error) => tellFailure(error, 'Could not share the files'),
  });
}

const mayLackLinks = (ready: unknown[], wanted: unknown[]) =>
  saysYes({
    title: 'Some links are missing',
    message: `Only ${ready.length} of ${wanted.length} files can be shared now. The others stay unsent.`,
    no: 'Cancel',
    yes: 'Share',
  });
