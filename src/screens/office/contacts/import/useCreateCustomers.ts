import { CreateCustomersDocument } from '@/api/generated/CreateCustomers';
import type { ContactOriginalSource } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { isUnanswered } from '@/core/data/gatewayErrors';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useWrite } from '@/core/writes/useWrite';
import { ask } from '@/device/ask';
import type { ImportedContact } from './candidates';
import { addToKnown, findImported, importMissing } from './existingCustomers';
import { trackImport } from './importEvents';
import { describeOutcome } from './outcome';

/** Makes the chosen contacts customers, says how it went, and leaves the import. */
export function useCreateCustomers(originalSource: ContactOriginalSource) {
  const client = useDataClient();
  const { goBack } = useNavigation();
  const track = (name: string, count: number) =>
    trackImport(name, { number_of_contacts: count, original_source: originalSource });

  const [write, busy] = useWrite(CreateCustomersDocument, {
    findMade: findImported,
    change: importMissing,
    refetch: ['TradespersonCustomers'],
    async onDone(data, variables) {
      const created = data.createCustomers ?? [];
      track('Contacts imported', created.length);
      const answering = ask(...describeOutcome([variables.input].flat(), created));
      addToKnown(data, client);
      const answer = await answering;
      if (created.length > 0 || answer === 1) goBack();
    },
    async onFailed(error, { input }) {
      track('Contacts import failed', [input].flat().length);
      const message = isUnanswered(error)
        ? 'No answer. Import again: nobody will be added twice'
        : 'There was an error importing your contacts';
      const answer = await ask('Error', message, [{ text: 'Exit' }, { text: 'OK' }]);
      if (answer === 0) goBack();
    },
  });

  const save = (contacts: ImportedContact[]) =>
    write({
      input: contacts.map(
        ({ fullName, companyName, emailAddress, phoneNumbers, addresses, notes }) => ({
          fullName,
          companyName,
          emailAddress,
          phoneNumbers,
          addresses,
          notes,
          originalSource,
        }),
      ),
    });
  return [save, busy] as const;
}
