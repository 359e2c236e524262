/** Phones look after their screen readers themselves. */
export const keepFocus = () => {};
