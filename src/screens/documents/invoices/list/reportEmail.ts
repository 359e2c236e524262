import { gatewayErrors } from '@/core/data/gatewayErrors';

export const firstTexts = {
  copies: '',
  subject: 'Brightwell Cover invoices',
  message: 'Hi,\nPlease find below links to invoices from Brightwell Cover jobs:',
};

/** The addresses of a text, whatever parts them. */
export const splitAddresses = (text: string) => text.split(/[\s,;:|]+/).filter(Boolean);

export const areCopiesRefused = (error: unknown) =>
  gatewayErrors(error)[0]?.extensions?.response?.body?.ccEmailAddresses !== undefined;
