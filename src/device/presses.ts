/** Phones let nothing be pressed before it has come in. */
export const ignoreEchoes = () => {};
