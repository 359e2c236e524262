/** Every order that a list may offer, as the engineer reads it and as analytics gets it. */
export const sortOrders = [
  ['Date Added (Earliest First)', 'added_ASC', 'date_added', 'asc'],
  ['Date Added (Latest First)', 'added_DESC', 'date_added', 'desc'],
  ['Booking Date (Earliest First)', 'booking_date_ASC', 'date_booked_for', 'asc'],
  ['Booking Date (Latest First)', 'booking_date_DESC', 'date_booked_for', 'desc'],
  ['Date of Check (Earliest First)', 'checked_ASC', 'date_of_check', 'asc'],
  ['Date of Check (Latest First)', 'checked_DESC', 'date_of_check', 'desc'],
  ['Date Sent (Earliest First)', 'sent_ASC', 'sent_at', 'asc'],
  ['Date Sent (Latest First)', 'sent_DESC', 'sent_at', 'desc'],
  ['By Postcode (A to Z)', 'postcode', 'postcode', null],
] as const;

export type SortOrder = (typeof sortOrders)[number];
