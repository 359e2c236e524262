import { makeVar } from '@apollo/client';

/** The product tour that is under way, by its name. */
export const currentTour = makeVar<'private-jobs-v1' | undefined>(undefined);
