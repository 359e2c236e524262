/** From 0x80 on. All other characters of Windows-1252 have the numbers that they have in Unicode. */
const OWN_CHARACTERS = '€\x81‚ƒ„…†‡ˆ‰Š‹Œ\x8dŽ\x8f\x90‘’“”•–—˜™š›œ\x9džŸ';

/** The text of a file. Excel may have saved it in the old Windows encoding, which not every phone's decoder knows. */
export function decodeText(bytes: Uint8Array): string {
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
  } catch {
    const decode = (byte: number) => OWN_CHARACTERS[byte - 0x80] ?? String.fromCharCode(byte);
    return Array.from(bytes, decode).join('');
  }
}
