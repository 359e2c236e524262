import { useRoute } from '@react-navigation/native';
import { Screen } from '@/ui/frame/Screen';

/** Stands in for a screen that is still to be built. */
export function LaterScreen() {
  const { name } = useRoute();
  return <Screen title={name.replace(/([a-z])([A-Z])/g, '$1 $2')} back />;
}
