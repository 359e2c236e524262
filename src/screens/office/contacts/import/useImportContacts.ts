import { useState } from 'react';
import type { ContactOriginalSource } from '@/api/types';
import { useDataClient } from '@/core/data/client';
import { useNavigation } from '@/core/navigation/useNavigation';
import { trackEvent } from '@/core/services/analytics';
import { useAsyncAction } from '@/core/writes/useAsyncAction';
import { addressBook } from '@/device/addressBook';
import { ask } from '@/device/ask';
import { pickDocument } from '@/device/documents';
import { errorReporter } from '@/device/errorReporter';
import { createErrorClass } from '@/device/errors';
import { openSettings } from '@/device/links';
import { transformImportedContacts, type ImportedContact, type SourceContact } from './candidates';
import { loadCustomers } from './existingCustomers';
import { trackImport } from './importEvents';
import { readGESExport, transformNativeContact } from './sources';

type ImportStage =
  | { name: 'intro' | 'loginToGES' | 'fileUpload' }
  | { name: 'reading'; message: string }
  | { name: 'import'; originalSource: ContactOriginalSource; contacts: ImportedContact[] };

const GESImportError = createErrorClass('GES Contacts Import Error');

/** A browser saves the export as a page, a phone under any of the other types. */
const EXPORT_TYPES = [
  'text/csv',
  'text/comma-separated-values',
  'application/vnd.ms-excel',
  'text/plain',
  'text/html',
];

/** The way from a source to the contacts that the engineer can choose. */
export function useImportContacts() {
  const client = useDataClient();
  const { goBack } = useNavigation();
  const [stage, setStage] = useState<ImportStage>({ name: 'intro' });

  const offer = async (originalSource: ContactOriginalSource, people: SourceContact[]) => {
    const contacts = transformImportedContacts(people, await loadCustomers(client));
    setStage({ name: 'import', originalSource, contacts });
  };

  async function importContacts() {
    trackImport('Contacts import started', { original_source: 'address_book' });
    try {
      const permission = await addressBook.requestPermission();
      if (permission === 'denied') return await askForPermission();
      trackEvent(`Contacts permission ${permission}`);
      if (permission === 'rejected') return goBack();
      setStage({ name: 'reading', message: 'Reading your contacts list...' });
      await offer('address_book', (await addressBook.read()).map(transformNativeContact));
    } catch (error) {
      errorReporter.captureException(error);
      await ask('Error', 'There was an error importing your contacts');
      goBack();
    }
  }

  async function importGESContacts(exported: string) {
    setStage(readingExport);
    const people = readGESExport(exported);
    if (people) {
      await offer('ges', people);
      trackImport('GES Contacts Successfully Downloaded');
      return;
    }
    trackImport('GES Contacts Download failed - invalid data');
    errorReporter.captureException(new GESImportError('GES Contact Data Structure is unexpected'));
    await apologise();
    goBack();
  }

  async function importGESCSV() {
    let exported: string;
    try {
      const file = await pickDocument(EXPORT_TYPES);
      if (!file) return;
      setStage(readingExport);
      exported = await file.readText();
    } catch (error) {
      errorReporter.captureException(error);
      await apologise();
      setStage(stage);
      return;
    }
    await importGESContacts(exported);
  }

  return {
    stage,
    importContacts: useAsyncAction(importContacts)[0],
    importGESContacts: useAsyncAction(importGESContacts)[0],
    importGESCSV: useAsyncAction(importGESCSV)[0],
    startGES() {
      trackImport('Contacts import started', { original_source: 'ges' });
      setStage({ name: 'loginToGES' });
    },
    askForFile: () => setStage({ name: 'fileUpload' }),
  };
}

const readingExport: ImportStage = { name: 'reading', message: 'Importing your contacts...' };

async function askForPermission() {
  const answer = await ask(
    'Permission Denied',
    'Please go to your settings and give Zervio permission to access your contacts',
  );
  if (answer === 0) await openSettings();
}

const apologise = () =>
  ask('Apologies', 'We are working on an update to our app. Please try again later.', [
    { text: 'Ok' },
  ]);
