import type { ReactNode } from 'react';
import { ModalScreen } from '@/ui/frame/ModalScreen';

/** What autobooking does, on blue. */
export const ExplanationScreen = ({ children }: { children: ReactNode }) => (
  <ModalScreen
    title="Learn more about Autobook"
    close={{ icon: 'cross', accessibilityLabel: 'Close' }}
    background="blue"
  >
    {children}
  </ModalScreen>
);
