import type { ReactNode } from 'react';
import type { ViewInstance } from 'react-native';

/** For the panel of the settings menu. Phones move their screen readers by themselves. */
export const useMenuFocus = (_isOpen: boolean): React.RefObject<ViewInstance | null> | undefined =>
  undefined;

/** Around all that the open menu covers. */
export const UnderMenu = ({ children }: { children: ReactNode }) => <>{children}</>;
