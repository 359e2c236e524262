/** A sort code as it is typed: "123456" becomes "12-34-56". */
export const formatSortCodeInput = (typed: string) =>
  typed
    .replace(/\D/g, '')
    .replace(/^(\d\d)(?=\d)/, '$1-')
    .replace(/^(\d\d-\d\d)(?=\d)/, '$1-');
