export type Place = { set?: string; story?: string };

/** A browser opens the catalogue at one story by address; a phone starts at the list. */
export const readPlace = (): Place => ({});
export const writePlace = (_place: Place) => {};
