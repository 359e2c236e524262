/** Filled in a section at a time, as partners know it; or all on one page: certificates, the newer job sheet. */
export type SheetKind = 'sectioned' | 'onePage';
