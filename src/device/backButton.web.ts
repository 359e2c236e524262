/** A browser's can't be held. */
export const holdBackButton: typeof import('./backButton').holdBackButton = () => () => {};
