/** Numbers of the United Kingdom, with an optional extension after "#". */
export const validPhoneNumberRegex =
  /^(((\+44\s?\d{4}|\(?0\d{4}\)?)\s?\d{3}\s?\d{3})|((\+44\s?\d{3}|\(?0\d{3}\)?)\s?\d{3}\s?\d{4})|((\+44\s?\d{2}|\(?0\d{2}\)?)\s?\d{4}\s?\d{4}))(\s?#(\d{4}|\d{3}))?$/;

export const validEmailRegex =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

/** Not anchored: the address lookup takes the postcode out of a longer text with it. */
export const validPostcodeRegex =
  /([Gg][Ii][Rr] 0[Aa]{2})|((([A-Za-z][0-9]{1,2})|(([A-Za-z][A-Ha-hJ-Yj-y][0-9]{1,2})|(([A-Za-z][0-9][A-Za-z])|([A-Za-z][A-Ha-hJ-Yj-y][0-9][A-Za-z]?))))\s?[0-9][A-Za-z]{2})/;

export function isValidPhoneNumber(text: string) {
  return validPhoneNumberRegex.test(text.replace(/\s/g, ''));
}

export function isValidEmail(text: string) {
  return validEmailRegex.test(String(text).toLowerCase());
}

/** True for every text that holds a postcode. */
export function isValidPostcode(text: string) {
  return validPostcodeRegex.test(text);
}
