import { Platform } from 'react-native';
import { useTradespersonDetails } from '@/api/generated/TradespersonDetails';
import { useFlag } from '@/core/flags/flags';
import { ask } from '@/device/ask';
import { ImportCard } from './ImportCard';
import { trackImport } from './importEvents';

const card = { icon: 'email', headingText: 'Get contacts from Gas Engineer Software' } as const;

/** Customers from another product, or only the question whether the engineer would like that. */
export function GESImportCard({ startGES }: { startGES(): void }) {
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
