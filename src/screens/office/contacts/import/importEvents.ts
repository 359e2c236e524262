import { trackEvent } from '@/core/services/analytics';

/** Tells analytics of a step of the import. */
export const trackImport = (name: string, properties?: object) =>
  trackEvent(name, { ...properties, screen_name: 'ImportContacts', previous_screen: 'Contacts' });
