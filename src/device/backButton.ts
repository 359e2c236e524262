import { BackHandler } from 'react-native';

/** Android's back button does nothing until the returned function is called. */
export function holdBackButton() {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => subscription.remove();
}
