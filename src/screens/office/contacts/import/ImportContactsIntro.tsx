import { Platform, StyleSheet } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useFlag } from '@/core/flags/flags';
import { ask } from '@/device/ask';
import { Card } from '@/ui/kit/Card';
import { CTAButton } from '@/ui/kit/CTAButton';
import { Heading2, Heading3 } from '@/ui/kit/Heading';
import { Icon } from '@/ui/kit/Icon';
import { P } from '@/ui/kit/P';
import { Stack } from '@/ui/kit/Stack';
import { theme, type IconName } from '@/ui/theme';
import { trackImport } from './importEvents';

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

const card = { icon: 'email', headingText: 'Get contacts from Gas Engineer Software' } as const;

/** Customers from another product, or only the question whether the engineer would like that. */
function GESImportCard({ startGES }: { startGES(): void }) {
  const isOnIPhone = useFlag('allowImportGESContacts');
  const isOnAndroid = useFlag('allowImportGESContactsAndroid');
  const canExpressInterest = useFlag('offerGESContactsImportEmailInstructions');

  if (Platform.OS === 'ios' ? isOnIPhone : isOnAndroid)
    return <ImportCard {...card} buttonText="Start importing" buttonHandler={startGES} />;
  return canExpressInterest && <InterestCard />;
}

function InterestCard() {
  const tradesperson = useTradespersonDetails().data?.tradesperson;
  const expressInterest = () => {
    trackImport('Contact Import GES Interest Expressed', {
      tradesperson_id: tradesperson?.id ?? '',
      tradesperson_full_name: tradesperson?.fullName ?? '',
    });
    void ask('Coming Soon!', 'We’re glad you like the idea and we’re working on it. Stay tuned!');
  };
  return (
    <ImportCard
      {...card}
      paragraphText="We’ll send you easy step-by-step instructions"
      buttonText="Send me instructions by email"
      buttonHandler={expressInterest}
    />
  );
}

type ImportCardProps = {
  icon: IconName;
  headingText: string;
  paragraphText?: string;
  buttonText: string;
  buttonHandler(): void;
};

/** One source of contacts. */
const ImportCard = ({
  icon,
  headingText,
  paragraphText,
  buttonText,
  buttonHandler,
}: ImportCardProps) => (
  <Card style={styles.card}>
    <Icon name={icon} color="action" width={40} height={40} />
    <Heading3 align="center">{headingText}</Heading3>
    {paragraphText && (
      <P size={1} color="dark" align="center">
        {paragraphText}
      </P>
    )}
    {/* Two sources have the same label. */}
    <CTAButton accessibilityLabel={`${buttonText}: ${headingText}`} onPress={buttonHandler}>
      {buttonText}
    </CTAButton>
  </Card>
);

const { space } = theme.tokens;
const styles = StyleSheet.create({
  sources: { flexGrow: 1, gap: space[4], paddingBottom: space[8] },
  promise: { alignItems: 'center' },
  card: { alignItems: 'center', gap: space[3] },
});
