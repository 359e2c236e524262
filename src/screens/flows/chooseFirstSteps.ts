import type { TrainTrack } from '@/core/tracks/nextTrack';

const terms: TrainTrack = { key: 'terms-and-conditions-v1', screen: 'TermsAndConditions' };
const carousel: TrainTrack = { key: 'pj-only-onboarding-v1', screen: 'CarouselScreen' };
const importedJobs: TrainTrack = { key: 'onboarding-totaljobs-v1', screen: 'TotalJobs' };

const APP_OPENED_TO_ALL = new Date('2022-04-01');

type Engineer = { canDoBWCJobs: boolean; createdAt?: string | null };

/** What an engineer sees before the app opens for the first time. */
export function chooseFirstSteps({ canDoBWCJobs, createdAt }: Engineer): TrainTrack[] {
  if (!canDoBWCJobs) return [terms, carousel];
  // Earlier partner engineers know the app from its trial.
  const isNewcomer = createdAt && new Date(createdAt) > APP_OPENED_TO_ALL;
  return isNewcomer ? [terms, carousel, importedJobs] : [terms, importedJobs];
}
