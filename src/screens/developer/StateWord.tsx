import type { ReactNode } from 'react';
import { P } from '@/ui/kit/P';
import type { MessageColorKey } from '@/ui/theme';

type Props = { label: ReactNode; color?: MessageColorKey; children: ReactNode };

/** "Delays are: Skipped", the state in its colour. */
export const StateWord = ({ label, color, children }: Props) => (
  <P>
    {label}: <P color={color}>{children}</P>
  </P>
);
