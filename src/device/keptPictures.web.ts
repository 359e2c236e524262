/** A browser keeps a picture in its address. */
export const keptPictures: typeof import('./keptPictures').keptPictures = {
  keep: async (uri) => uri,
  toText: JSON.stringify,
  fromText: JSON.parse,
  dropOthers() {},
};
