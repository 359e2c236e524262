import type { AttachmentsPdfInput } from '@/api/types';
import type { DocumentName } from '../description';

/** The ids of documents by kind, each in the order in which they were ticked. */
export type SelectedAttachments = Record<DocumentName, string[]>;

/** What is sent: the document that the engineer started from, and others of the same customer. */
export type Files = {
  id: string;
  attachmentType: DocumentName;
  selectedAttachmentIds: SelectedAttachments;
};

export const attachmentTypes: DocumentName[] = ['invoices', 'quotes', 'records'];
export const noAttachments: SelectedAttachments = { invoices: [], quotes: [], records: [] };

export function toggleAttachment(
  selected: SelectedAttachments,
  type: DocumentName,
  id: string,
): SelectedAttachments {
  const others = selected[type].filter((each) => each !== id);
  const isSelected = others.length < selected[type].length;
  return { ...selected, [type]: isSelected ? others : [...others, id] };
}

export const generateAttachmentsListForRequest = ({
  id,
  attachmentType,
  selectedAttachmentIds,
}: Files): AttachmentsPdfInput[] => [
  { attachmentId: id, type: attachmentType, defaultAttachment: true },
  ...attachmentTypes.flatMap((type) =>
    selectedAttachmentIds[type].map((attachmentId) => ({ attachmentId, type })),
  ),
];
