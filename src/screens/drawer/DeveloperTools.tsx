import { View } from 'react-native';
import { useFlag } from '@/core/flags/flags';
import type { DeveloperRoutes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuth } from '@/core/session/AuthProvider';
import { MenuList } from '@/ui/kit/MenuList';
import { P } from '@/ui/kit/P';
import { useHeld } from './useHeld';

const tools: [label: string, route: keyof DeveloperRoutes | 'Impersonate'][] = [
  ['Impersonate Tradesperson', 'Impersonate'],
  ['Developer tools', 'Developer'],
  ['Feature flags and settings', 'FeatureFlags'],
  ['App Version Checks', 'AppVersionCheck'],
  ['Code Push', 'CodePush'],
  ['Train Tracks', 'TrainTracks'],
  ['Feedback', 'FeedbackDevTools'],
  ['Auth Tools', 'AuthTools'],
  ['Storybook', 'Storybook'],
  ['Playground', 'Playground'],
];

const engine = 'HermesInternal' in globalThis ? 'Hermes' : 'Browser';

/** For the app's makers, and for staff who act as an engineer. */
export function DeveloperTools({ isInUse }: { isInUse: boolean }) {
  const { navigate } = useNavigation();
  const { user } = useAuth();
  const hasDevTools = useHeld(useFlag('devTools'), isInUse);
  if (!hasDevTools && !user?.extraClaims.ipb) return null;
  return (
    <View>
      <P color="dark" marginBottom={8}>
        Developer Tools
      </P>
      <MenuList removeShadow>
        <MenuList.Item value={engine}>Script engine</MenuList.Item>
        {tools.map(([label, route]) => (
          <MenuList.Item key={route} onPress={() => navigate(route)}>
            {label}
          </MenuList.Item>
        ))}
      </MenuList>
    </View>
  );
}
