import type { CreateCustomerInput, CreateCustomers } from '@/api/types';
import type { Answer } from '@/device/ask';
import { counted } from '@/ui/counted';
import { hashSaved, hashSent } from './candidates';

type Created = NonNullable<CreateCustomers['createCustomers']>;

/** What the engineer is told after an import, and can answer. */
export function describeOutcome(
  sent: CreateCustomerInput[],
  created: Created,
): [title: string, message: string, answers: Answer[]] {
  if (created.length === 0)
    return [
      'Error',
      'There was a problem importing your contacts',
      [{ text: 'Try again' }, { text: 'Ok' }],
    ];
  if (created.length === sent.length)
    return ['Success', `${counted(created.length, 'contact')} imported`, [{ text: 'OK' }]];
  return [
    "We didn't manage to import all of your contacts",
    getSomeImportsFailedMessage(sent, created),
    [{ text: 'Ok' }],
  ];
}

function getSomeImportsFailedMessage(sent: CreateCustomerInput[], created: Created) {
  const hashes = new Set(created.map(({ contact }) => hashSaved(contact)));
  const failed = sent.filter((contact) => !hashes.has(hashSent(contact)));
  if (failed.length === 0) return '';
  return [
    `${counted(created.length, 'contact')} successfully imported.`,
    `We failed to import the following ${failed.length === 1 ? 'contact' : counted(failed.length, 'contact')}:`,
    ...failed.map(({ fullName }) => fullName),
  ].join('\n');
}
