import { encode, measure, WIDTHS, wrap } from './fonts';
import type { Picture } from './pictures';

const PAGE = { width: 595, height: 842 };
const MARGIN = 48;
/** Between the margins, in points. */
export const WIDTH = PAGE.width - 2 * MARGIN;

type Cell = {
  text: string;
  /** Distance from the left margin; with `right`, where the text ends. */
  x?: number;
  right?: boolean;
  /** Where the text breaks into lines: at the right margin, when left out. */
  width?: number;
  bold?: boolean;
  size?: number;
  grey?: boolean;
};

const fromBottom = (down: number) => (PAGE.height - down).toFixed(2);

function write({ text, x = 0, right, bold, size = 10, grey }: Cell, baseline: number) {
  const font = bold ? 'bold' : 'regular';
  const start = MARGIN + x - (right ? measure(text, size, font) : 0);
  // Brackets and backslashes have a meaning of their own in a PDF's texts.
  const escaped = text.replace(/[\\()]/g, '\\$&');
  const place = `${start.toFixed(2)} ${fromBottom(baseline)} Td`;
  return `BT ${grey ? 0.45 : 0.1} g /${font} ${size} Tf ${place} (${escaped}) Tj ET`;
}

/** Writes a document from top to bottom, over as many pages as it needs. */
export function createPdf(title: string) {
  const pages: string[][] = [[]];
  const pictures: Picture[] = [];
  let y = MARGIN;

  /** Begins a new page when the rest of this one is too low. */
  function reserve(height: number) {
    if (y + height <= PAGE.height - MARGIN) return;
    pages.push([]);
    y = MARGIN;
  }

  return {
    reserve,
    space: (height: number) => void (y += height),
    /** Texts side by side; the next row begins under the longest. */
    row(...cells: Cell[]) {
      const columns = cells.map((cell) => {
        const { text, x = 0, right, width = right ? x : WIDTH - x, size = 10, bold } = cell;
        return { cell, size, lines: wrap(encode(text), width, size, bold ? 'bold' : 'regular') };
      });
      const lineHeight = Math.max(...columns.map(({ size }) => size)) * 1.4;
      const count = Math.max(...columns.map(({ lines }) => lines.length));
      // A row stays together, unless it is very long.
      if (count < 20) reserve(count * lineHeight);
      for (let line = 0; line < count; line++) {
        reserve(lineHeight);
        y += lineHeight;
        for (const { cell, lines } of columns) {
          const text = lines[line];
          if (text) pages.at(-1)!.push(write({ ...cell, text }, y - lineHeight * 0.3));
        }
      }
    },
    /** A rule from there to the right margin. */
    rule(from = 0) {
      y += 4;
      const height = fromBottom(y);
      pages.at(-1)!.push(`0.8 G ${MARGIN + from} ${height} m ${MARGIN + WIDTH} ${height} l S`);
      y += 4;
    },
    /** Draws at the left margin and stays there: answers how high the picture is. */
    picture(picture: Picture, maxWidth: number, maxHeight: number): number {
      const scale = Math.min(maxWidth / picture.width, maxHeight / picture.height);
      const [width, height] = [picture.width * scale, picture.height * scale];
      reserve(height);
      const area = `${width.toFixed(2)} 0 0 ${height.toFixed(2)} ${MARGIN} ${fromBottom(y + height)}`;
      pages.at(-1)!.push(`q ${area} cm /picture${pictures.push(picture) - 1} Do Q`);
      return height;
    },
    finish(): Buffer {
      const contents = pages.map((commands, index) => {
        const text = encode(`${title}, page ${index + 1} of ${pages.length}`);
        const footer = write({ text, x: WIDTH, right: true, size: 8, grey: true }, 818);
        return [...commands, footer].join('\n');
      });
      return assemble(title, contents, pictures);
    },
  };
}

/** The file itself: numbered objects, then a table of where each begins. */
function assemble(title: string, contents: string[], pictures: Picture[]): Buffer {
  const objects: Buffer[] = [];
  const add = (entries: string, stream?: Buffer) => {
    const length = stream ? `/Length ${stream.length} ` : '';
    const parts: Buffer[] = [Buffer.from(`<< ${length}${entries} >>`, 'latin1')];
    if (stream) parts.push(Buffer.from('\nstream\n'), stream, Buffer.from('\nendstream'));
    return `${objects.push(Buffer.concat(parts))} 0 R`;
  };

  // With the widths, a viewer that has to take another font keeps our columns straight.
  const addFont = (name: string, widths: number[]) =>
    add(
      `/Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding /FirstChar 32 /LastChar 255 /Widths [${widths.join(' ')}]`,
    );
  const regular = addFont('Helvetica', WIDTHS.regular);
  const fonts = `/regular ${regular} /bold ${addFont('Helvetica-Bold', WIDTHS.bold)}`;

  const addPicture = ({ width, height, filter, content, mask }: Picture): string => {
    const kind = `/Type /XObject /Subtype /Image /Width ${width} /Height ${height} /BitsPerComponent 8`;
    const transparency =
      mask && `/SMask ${add(`${kind} /ColorSpace /DeviceGray /Filter /FlateDecode`, mask)}`;
    return add(`${kind} /ColorSpace /DeviceRGB /Filter /${filter} ${transparency ?? ''}`, content);
  };
  const images = pictures.map((picture, index) => `/picture${index} ${addPicture(picture)}`);

  // Each page is an object, its content the one before: all pages are named before they are added.
  const pagesAt = `${objects.length + 2 * contents.length + 1} 0 R`;
  const kids = contents.map((content) => {
    const stream = add('', Buffer.from(content, 'latin1'));
    const resources = `/Resources << /Font << ${fonts} >> /XObject << ${images.join(' ')} >> >>`;
    const size = `/MediaBox [0 0 ${PAGE.width} ${PAGE.height}]`;
    return add(`/Type /Page /Parent ${pagesAt} ${size} /Contents ${stream} ${resources}`);
  });
  add(`/Type /Pages /Kids [${kids.join(' ')}] /Count ${kids.length}`);
  const root = add(`/Type /Catalog /Pages ${pagesAt}`);
  const info = add(`/Title (${encode(title).replace(/[\\()]/g, '\\$&')})`);

  const chunks: Buffer[] = [Buffer.from('%PDF-1.4\n')];
  let length = chunks[0].length;
  const offsets = objects.map((object, index) => {
    const chunk = Buffer.concat([
      Buffer.from(`${index + 1} 0 obj\n`),
      object,
      Buffer.from('\nendobj\n'),
    ]);
    chunks.push(chunk);
    length += chunk.length;
    return `${String(length - chunk.length).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`;
  const trailer = `trailer\n<< /Size ${size} /Root ${root} /Info ${info} >>\nstartxref\n${length}\n%%EOF\n`;
  return Buffer.concat([...chunks, Buffer.from(table + trailer)]);
}
