import { useNavigation, type Navigation } from '@/core/navigation/useNavigation';
import type { ActionListItem } from '@/ui/kit/ActionList';
import { actionLook } from '../card/DocumentCard';
import type { DocumentDescription, StoredDocument } from '../description';

/** Where a document, and what else the customer may want to have, is sent from. */
export const openSending = (
  { navigate }: Navigation,
  { name }: DocumentDescription,
  { id, contact }: StoredDocument,
) => navigate('SendFiles', { id, attachmentType: name, contactId: contact?.id });

/** "Send", the first action on each card. */
export function useSendAction(kind: DocumentDescription, document: StoredDocument): ActionListItem {
  const navigation = useNavigation();

  return {
    ...actionLook,
    label: document.sentAt ? 'Resend' : 'Send',
    icon: 'send',
    onPress: () => openSending(navigation, kind, document),
  };
}
