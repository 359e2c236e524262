import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type Screen = Pick<NavigationProp<ParamListBase>, 'isFocused' | 'addListener'>;

/**
 * Goes on from a screen whose save is done. Where new terms have come over it meanwhile, it waits for them
 * to close: left open, the form would be saved a second time. A screen that was left doesn't go on.
 */
export function whenInFront(screen: Screen, goOn: () => void) {
  if (screen.isFocused()) return goOn();
  const stop = screen.addListener('focus', () => {
    stop();
    goOn();
  });
}
