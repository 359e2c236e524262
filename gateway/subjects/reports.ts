import type { Context } from './context';

/**
 * Fills in where the files of the sample data are. They are stored without an
 * address, which only the running gateway has.
 */
export const withFileAddresses = <T>(value: T, { url }: Context): T =>
  JSON.parse(JSON.stringify(value).replaceAll('{files}', url('/files/sample')));
