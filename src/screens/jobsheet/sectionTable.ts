import type { ComponentType } from 'react';
import { CustomerSignatureSection } from '@/report/section/CustomerSignatureSection';
import { JobCostsSection } from '@/report/section/JobCostsSection';
import { PhotosSection } from '@/report/section/PhotosSection';
import type { SectionProps } from '@/report/section/SectionProps';
import { SystemInfoSection } from '@/report/section/SystemInfoSection';
import type { SectionType } from '@/report/sheet/sectionKinds';
import { AppliancesCard } from './cards/AppliancesCard';
import { ChecksCard } from './cards/ChecksCard';
import { CostsCard } from './cards/CostsCard';
import { DataCaptureCard } from './cards/DataCaptureCard';
import { OutcomeCard } from './cards/OutcomeCard';
import { PhotosCard } from './cards/PhotosCard';
import type { SectionCardProps } from './cards/SectionCard';
import { SignatureCard } from './cards/SignatureCard';
import { SystemInfoCard } from './cards/SystemInfoCard';
import { TravelCard } from './cards/TravelCard';
import { ApplianceSection } from './sections/ApplianceSection';
import { ChecksSection } from './sections/ChecksSection';
import { DataCaptureSection } from './sections/DataCaptureSection';
import { OutcomeSection } from './sections/OutcomeSection';

type Section = {
  Card: ComponentType<SectionCardProps>;
  /** Its form; one without can't be opened. */
  Content?: ComponentType<SectionProps>;
};

/** How each kind of section looks on the sheet and when it is open. `sectionKinds` has their names. */
export const sectionTable: Record<SectionType, Section> = {
  'travel-to-job': { Card: TravelCard },
  'boiler-system-information': { Card: SystemInfoCard, Content: SystemInfoSection },
  'boiler-checks': { Card: ChecksCard, Content: ChecksSection },
  'boiler-job-outcome': { Card: OutcomeCard, Content: OutcomeSection },
  'boiler-customer-signature': { Card: SignatureCard, Content: CustomerSignatureSection },
  'repairs-job-costs': { Card: CostsCard, Content: JobCostsSection },
  'data-capture': { Card: DataCaptureCard, Content: DataCaptureSection },
  'photo-upload': { Card: PhotosCard, Content: PhotosSection },
  appliances: { Card: AppliancesCard, Content: ApplianceSection },
};
