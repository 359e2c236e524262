/** A browser reads the files that were chosen in it by their temporary addresses. */
export const localFiles: typeof import('./localFiles').localFiles = {
  async toFormPart({ uri, name, type }) {
    const content = await (await fetch(uri)).blob();
    return new File([content], name, { type });
  },
  readBytes: async (uri) => new Uint8Array(await (await fetch(uri)).arrayBuffer()),
};
