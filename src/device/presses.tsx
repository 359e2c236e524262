import type { ReactNode } from 'react';
import { AppRegistry, View } from 'react-native';
import { createEchoes } from './echoes';

const echoes = createEchoes();

/** Something has come over what was there, or has gone from it: a screen, a sheet. */
export const noteOpening = () => void echoes.opened(performance.now());

/** Lets nobody press what they can't have read yet. */
export const ignoreEchoes = () => AppRegistry.setWrapperComponentProvider(() => Guard);

/** Around everything, also what lies above the screens. A touch that it wants reaches nothing inside. */
const Guard = ({ children }: { children: ReactNode }) => (
  <View
    style={{ flex: 1 }}
    onStartShouldSetResponderCapture={({ nativeEvent }) =>
      echoes.isEcho(nativeEvent, performance.now())
    }
  >
    {children}
  </View>
);
