/** The app reads the time here and nowhere else, so that a test can fix the day in one place. */
export const now = () => new Date();
