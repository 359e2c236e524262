import { CenteredScreenView } from '@/ui/frame/CenteredMessage';
import { ModalScreen } from '@/ui/frame/ModalScreen';
import { SuccessHeader } from '@/ui/frame/SuccessHeader';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading3 } from '@/ui/kit/Heading';
import { Stack } from '@/ui/kit/Stack';
import { ImportContactsIntro } from './ImportContactsIntro';
import { ImportContactsLoading } from './ImportContactsLoading';
import { ImportGESContactsWebView } from './ImportGESContactsWebView';
import { SelectImportedContacts } from './SelectImportedContacts';
import { useImportContacts } from './useImportContacts';

/** Makes many customers at once, from the phone's address book or from another product. */
export function ImportContactsScreen() {
  const { stage, startGES, askForFile, importContacts, importGESCSV, importGESContacts } =
    useImportContacts();
  if (stage.name === 'import') return <SelectImportedContacts {...stage} />;
  return (
    <ModalScreen title="Import Contacts" body={stage.name === 'loginToGES' ? 'fixed' : 'scroll'}>
      {stage.name === 'intro' && (
        <ImportContactsIntro
          importContacts={importContacts}
          startGES={startGES}
          importGESCSV={importGESCSV}
        />
      )}
      {stage.name === 'loginToGES' && (
        <ImportGESContactsWebView onExport={importGESContacts} onHome={askForFile} />
      )}
      {stage.name === 'fileUpload' && <UploadGESCSV importGESCSV={importGESCSV} />}
      {stage.name === 'reading' && <ImportContactsLoading message={stage.message} />}
    </ModalScreen>
  );
}

/** An Android phone keeps the export as a file, which the engineer then hands over. */
const UploadGESCSV = ({ importGESCSV }: { importGESCSV(): void }) => (
  <CenteredScreenView>
    <SuccessHeader successMessage="Your contacts have been downloaded successfully" />
    <Stack spaceBetween={6}>
      <Heading3 align="center">
        Now upload your Gas Engineer Software file to import your contacts
      </Heading3>
      <CTAButton width="inline" onPress={importGESCSV}>
        Click here to upload
      </CTAButton>
    </Stack>
  </CenteredScreenView>
);
