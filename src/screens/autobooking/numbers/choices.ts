/** How far the engineer will drive between two jobs, in minutes. */
export const POSSIBLE_TRAVEL_TIMES = [10, 15, 20, 25, 30, 35, 40, 45];

export const JOBS_PER_SLOT = [1, 2, 3, 4, 5, 6];
