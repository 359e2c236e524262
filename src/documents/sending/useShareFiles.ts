import { GenerateAttachmentsPdfDocument } from '@/api/generated/GenerateAttachmentsPdf';
import type { Draft } from '@/core/drafts/draft';
import { useNavigation } from '@/core/navigation/useNavigation';
import { EmptyAnswerError } from '@/core/writes/sendOnce';
import { tellFailure } from '@/core/writes/tellFailure';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { useWrite } from '@/core/writes/useWrite';
import { shareText } from '@/device/share';
import { generateAttachmentsListForRequest } from './attachments';
import type { Delivery } from './delivery';
import { generateShareContent } from './texts';
import { useDelivered } from './useDelivered';

/** Hands links to the files to another app. They count as sent once they have been shared. */
export function useShareFiles() {
  const finish = useDelivered('share');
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
    const input = { attachments: generateAttachmentsListForRequest(files) };
    const attachments = (await generate({ input }))?.generateAttachmentsPdf?.attachments;
    // Whoever has left meanwhile shares nothing: it would read "Sent".
    if (!attachments || !rawNavigation.isFocused()) return;
    const outcome = await shareText(generateShareContent({ ...people, attachments }));
    if (outcome === 'shared') {
      await save(async () => outcome);
      await finish(delivery);
    }
  }

  return useAsyncAction(share, {
    onError: (error) => tellFailure(error, 'Could not share the files'),
  });
}
