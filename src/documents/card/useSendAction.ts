import { useNavigation } from '@/core/navigation/useNavigation';
import type { ActionListItem } from '@/ui/kit/ActionList';
import type { DocumentDescription, StoredDocument } from '../description';
import { openSending } from '../sending/openSending';

/** Of every action on a document's card. */
export const actionLook = { width: 18, height: 18, labelWeightLight: true };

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
