/** A browser has a viewer of its own, with its own words for a failure. */
export const PdfView: typeof import('./PdfView').PdfView = ({ address }) => (
  <iframe title="PDF" src={address} style={{ flexGrow: 1, width: '100%', border: 0 }} />
);
