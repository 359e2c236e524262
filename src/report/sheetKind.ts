/** The partner's job sheet, filled in by section; or a report: a certificate, the one-page job sheet. */
export type SheetKind = 'jobSheet' | 'report';
