import { StyleSheet } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import { Card } from '@/ui/kit/Card';
import { Heading2 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme } from '@/ui/theme';
import { GESImportCard } from './GESImportCard';
import { ImportCard } from './ImportCard';

type Props = { importContacts(): void; startGES(): void; importGESCSV(): void };

/** Where the contacts are to come from. */
export function ImportContactsIntro({ importContacts, startGES, importGESCSV }: Props) {
  const canUploadFile = useFlag('allowUploadGESContactsFile');
  return (
    <Card color="grey" rounded={false} style={styles.sources}>
      <Stack spaceBetween={2} spaceBefore={2} style={styles.promise}>
        <Icon name="lock" color="success" width={30} height={30} />
        <Heading2 align="center">Import your contacts safely</Heading2>
        <P color="dark" align="center">
          Easily select and import your most important contacts for your business. Rest assured, all
          information imported will remain private and will not be shared outside the Zervio app.
        </P>
      </Stack>
      <ImportCard
        icon="mobile"
        headingText="Get contacts from your device"
        buttonText="Start importing"
        buttonHandler={importContacts}
      />
      <GESImportCard startGES={startGES} />
      {canUploadFile && (
        <ImportCard
          icon="mobile"
          headingText="Upload Gas Engineer Software file"
          buttonText="Start importing"
          buttonHandler={importGESCSV}
        />
      )}
    </Card>
  );
}

const { space } = theme.tokens;
const styles = StyleSheet.create({
  sources: { flexGrow: 1, gap: space[4], paddingBottom: space[8] },
  promise: { alignItems: 'center' },
});
