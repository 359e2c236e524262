import type { InvoiceCardInvoiceFragment } from '@/api/types';
import { formatDateWithComma } from '@/core/time/dates';
import type { MessageColorKey } from '@/ui/theme';

type Invoice = Pick<
  InvoiceCardInvoiceFragment,
  'status' | 'sentAt' | 'paidAt' | 'dueDate' | 'isOverdue'
>;

const statusColors: Record<string, MessageColorKey | undefined> = {
  Overdue: 'amber',
  Unpaid: 'amber',
  Paid: 'success',
};

export const getStatusColor = (status?: string | null) =>
  status ? (statusColors[status] ?? 'dark') : undefined;

export function getStatusLabel({ status, sentAt, paidAt }: Invoice) {
  if (!status) return undefined;
  if (!sentAt) return status;
  return paidAt ? 'Sent & Paid' : 'Sent & Unpaid';
}

/** The date that matters now: when it was paid, is due, or was sent. */
export function getDateLabel({ paidAt, isOverdue, dueDate, sentAt }: Invoice) {
  if (paidAt) return 'Date paid';
  if (isOverdue) return 'Overdue';
  if (dueDate) return 'Due';
  return sentAt ? 'Sent' : undefined;
}

export const getDateText = ({ paidAt, dueDate, sentAt }: Invoice) =>
  formatDateWithComma(paidAt || dueDate || sentAt);
