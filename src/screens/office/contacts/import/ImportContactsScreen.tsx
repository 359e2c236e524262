import { ModalScreen } from '@/ui/frame/ModalScreen';
import { ImportContactsIntro } from './ImportContactsIntro';
import { ImportContactsLoading } from './ImportContactsLoading';
import { ImportGESContactsWebView } from './ImportGESContactsWebView';
import { SelectImportedContacts } from './SelectImportedContacts';
import { UploadGESCSV } from './UploadGESCSV';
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
