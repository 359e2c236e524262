import { MAIL_FAILURE, open } from './links';

export const openMailApp: typeof import('./mailApp').openMailApp = () =>
  open('mailto:', MAIL_FAILURE);
