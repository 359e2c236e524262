type Font = 'regular' | 'bold';

/** Widths of Helvetica's letters from the space on, in thousandths of their size. */
const ASCII_WIDTHS: Record<Font, number[]> = {
  regular: read(`
    278 278 355 556 556 889 667 191 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556
    556 556 278 278 584 584 584 556 1015 667 667 722 722 667 611 778 722 278 500 667 556 833 722 778
    667 778 722 667 611 722 667 944 667 667 611 278 278 278 469 556 333 556 556 500 556 556 278 556
    556 222 222 500 222 833 556 556 556 556 333 500 278 556 500 722 500 500 500 334 260 334 584`),
  bold: read(`
    278 333 474 556 556 889 722 238 333 333 389 584 278 333 278 278 556 556 556 556 556 556 556 556
    556 556 333 333 584 584 584 611 975 722 722 722 722 667 611 778 722 278 556 722 611 833 722 778
    667 778 722 667 611 722 667 944 667 667 611 333 278 333 584 556 333 556 611 556 611 556 333 611
    611 278 278 556 278 889 611 611 611 611 389 556 333 611 556 778 556 556 500 389 280 389 584`),
};

function read(widths: string) {
  return widths.trim().split(/\s+/).map(Number);
}

/** Signs outside Latin-1 that the fonts have nevertheless: their codes there, and their widths. */
const SPECIAL: Record<string, [code: number, width: number]> = {
  '€': [0x80, 556],
  '…': [0x85, 1000],
  '‘': [0x91, 222],
  '’': [0x92, 222],
  '“': [0x93, 333],
  '”': [0x94, 333],
  '•': [0x95, 350],
  '–': [0x96, 556],
  '—': [0x97, 1000],
};

const toPlain = (letter: string) =>
  letter.normalize('NFKD').replace(/\p{M}/gu, '').replace('Ł', 'L').replace('ł', 'l');

/** A text in the fonts' own codes, one character each. What they lack loses its accent, or is a "?". */
export const encode = (text: string) =>
  Array.from(text.replace(/[^\S\n]/g, ' '), (letter) => {
    if (letter in SPECIAL) return String.fromCharCode(SPECIAL[letter][0]);
    if (letter <= 'ÿ') return letter;
    const plain = toPlain(letter);
    return /^[ -ÿ]+$/.test(plain) ? plain : '?';
  }).join('');

const createWidths = (font: Font) => {
  const special = new Map(Object.values(SPECIAL));
  return Array.from({ length: 256 - 32 }, (_, index) => {
    const plain = toPlain(String.fromCharCode(index + 32));
    return special.get(index + 32) ?? ASCII_WIDTHS[font][plain.charCodeAt(0) - 32] ?? 556;
  });
};

/** Widths by code, from 32 to 255. */
export const WIDTHS = { regular: createWidths('regular'), bold: createWidths('bold') };

/** How long an encoded text is. */
export const measure = (text: string, size: number, font: Font) =>
  Array.from(text).reduce((sum, letter) => sum + WIDTHS[font][letter.charCodeAt(0) - 32], 0) *
  (size / 1000);

/** Breaks an encoded text into lines; a word that is too long for one is cut. */
export function wrap(text: string, width: number, size: number, font: Font): string[] {
  const fits = (line: string) => measure(line, size, font) <= width;
  return text.split('\n').flatMap((paragraph) => {
    const lines = [''];
    for (const word of paragraph.split(' ')) {
      const line = lines.at(-1)!;
      const longer = line ? `${line} ${word}` : word;
      if (fits(longer)) {
        lines[lines.length - 1] = longer;
        continue;
      }
      if (line) lines.push('');
      for (const letter of word) {
        if (!fits(lines.at(-1)! + letter)) lines.push('');
        lines[lines.length - 1] += letter;
      }
    }
    return lines;
  });
}
