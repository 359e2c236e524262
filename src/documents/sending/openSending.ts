import type { Navigation } from '@/core/navigation/useNavigation';
import type { DocumentDescription, StoredDocument } from '../description';

/** Where a document, and what else the customer may want to have, is sent from. */
export const openSending = (
  { navigate }: Navigation,
  { name }: DocumentDescription,
  { id, contact }: StoredDocument,
) => navigate('SendFiles', { id, attachmentType: name, contactId: contact?.id });
