import { hashFunctionCyrb53 } from '../hash';
import { trackEvent } from './analytics';

/** What users of the two halves get to see. */
const experiments = {
  'Experiment Name': {
    Control: 'Control Cohort Behaviour',
    Treatment: 'Treatment Cohort Behaviour',
  },
  'Flashing save button': { Control: 'Normal button', Treatment: 'Flashing button' },
};

type Experiment = keyof typeof experiments;

/** Puts half of the users into each experiment's treatment, always the same ones. */
export const getUserCohortBoolean = (experiment: string, userId: string) =>
  hashFunctionCyrb53(userId, hashFunctionCyrb53(experiment)) % 100 >= 50;

export const getExperimentEvent = (experiment: Experiment, isTreated: boolean) => ({
  experiment_id: experiment,
  variation_id: experiments[experiment][isTreated ? 'Treatment' : 'Control'],
  variation_bool: isTreated,
});

export const trackExperimentViewed = (experiment: Experiment, isTreated: boolean) =>
  trackEvent('Experiment Viewed', getExperimentEvent(experiment, isTreated));
