import type { ReactNode } from 'react';
import { StoryData } from '@/ui/catalogue';

export const privateTag = { label: 'Private', name: '', style: 'purple' };
export const partnerTag = { label: 'BWC', name: '', style: 'orange' };

const sample = { TradespersonPartner: () => ({ slug: 'brightwell' }) };

/** Only engineers with partner jobs see that a job is private. */
export const ForPartnerEngineer = ({ children }: { children: ReactNode }) => (
  <StoryData sample={sample}>{children}</StoryData>
);
