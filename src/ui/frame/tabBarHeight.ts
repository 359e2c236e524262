import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Phones with a notch have no home button, but a strip at the foot to swipe on. */
export const hasNotch = Platform.OS === 'ios' && initialWindowMetrics?.insets.bottom !== 0;

/** For what is laid out above the bottom tabs. On Android the system's own bar comes on top. */
export const TAB_BAR_HEIGHT = hasNotch ? 80 : 55;
