import type { ComponentType } from 'react';
import type { SectionProps } from '@/report/fields/fieldProps';
import type { SectionType } from '@/report/sheet/sectionMappings';
import { JobOutcomeSummary } from './cards/JobOutcomeSummary';
import { PhotosSummary } from './cards/PhotosSummary';
import {
  AppliancesSummary,
  ChecksSummary,
  DataCaptureSummary,
  JobCostsSummary,
  type SectionCardProps,
} from './cards/SectionSummaryCard';
import { SignatureSummary } from './cards/SignatureSummary';
import { SystemInformationSummary } from './cards/SystemInformationSummary';
import { TravelToJobSummary } from './cards/TravelToJobSummary';
import { ApplianceSection, ChecksSection, DataCaptureSection } from './sections/DataCaptureSection';
import { JobCostsSection } from './sections/JobCostsSection';
import { JobOutcomeSection } from './sections/JobOutcomeSection';
import { PhotosSection } from './sections/PhotosSection';
import { SignatureSection } from './sections/SignatureSection';
import { SystemInformationSection } from './sections/SystemInformationSection';

type Section = {
  Card: ComponentType<SectionCardProps>;
  /** Its form; one without can't be opened. */
  Content?: ComponentType<SectionProps>;
};

/** How each kind of section looks on the sheet and when it is open. `sectionMappings` has their names. */
export const sectionTable: Record<SectionType, Section> = {
  'travel-to-job': { Card: TravelToJobSummary },
  'boiler-system-information': {
    Card: SystemInformationSummary,
    Content: SystemInformationSection,
  },
  'boiler-checks': { Card: ChecksSummary, Content: ChecksSection },
  'boiler-job-outcome': { Card: JobOutcomeSummary, Content: JobOutcomeSection },
  'boiler-customer-signature': { Card: SignatureSummary, Content: SignatureSection },
  'repairs-job-costs': { Card: JobCostsSummary, Content: JobCostsSection },
  'data-capture': { Card: DataCaptureSummary, Content: DataCaptureSection },
  'photo-upload': { Card: PhotosSummary, Content: PhotosSection },
  appliances: { Card: AppliancesSummary, Content: ApplianceSection },
};
