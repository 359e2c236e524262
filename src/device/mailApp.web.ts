import { open } from './links';

export const openMailApp: typeof import('./mailApp').openMailApp = () =>
  open('mailto:', 'Failed to open mail app');
