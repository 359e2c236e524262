import { deflateSync, inflateSync } from 'node:zlib';

/** A picture as a PDF holds it: the colours and, where it is transparent, a mask. */
export type Picture = {
  width: number;
  height: number;
  filter: 'DCTDecode' | 'FlateDecode';
  content: Buffer;
  mask?: Buffer;
};

/** Reads a JPEG or PNG. Others, and rare kinds of these, are left out of a document. */
export function readPicture({ content }: { content: Buffer }): Picture | undefined {
  if (content.readUInt16BE(0) === 0xffd8) return readJpeg(content);
  return content.toString('latin1', 1, 4) === 'PNG' ? readPng(content) : undefined;
}

/** A PDF takes a JPEG as it is; only its size has to be found. */
function readJpeg(content: Buffer): Picture | undefined {
  for (let at = 2; at < content.length - 9; at += 2 + content.readUInt16BE(at + 2)) {
    const marker = content[at + 1];
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame && content[at + 9] === 3) {
      const [height, width] = [content.readUInt16BE(at + 5), content.readUInt16BE(at + 7)];
      return { width, height, filter: 'DCTDecode', content };
    }
  }
  return undefined;
}

/** Bytes for each dot, by colour type: RGB and RGB with transparency. */
const CHANNELS: Record<number, number> = { 2: 3, 6: 4 };

function readPng(content: Buffer): Picture | undefined {
  const [width, height] = [content.readUInt32BE(16), content.readUInt32BE(20)];
  const [depth, colourType, , , interlaced] = content.subarray(24, 29);
  const channels = CHANNELS[colourType];
  if (depth !== 8 || !channels || interlaced) return undefined;

  const parts: Buffer[] = [];
  for (let at = 8; at < content.length; at += 12 + content.readUInt32BE(at)) {
    const end = at + 8 + content.readUInt32BE(at);
    if (content.toString('latin1', at + 4, at + 8) === 'IDAT')
      parts.push(content.subarray(at + 8, end));
  }
  const dots = restoreRows(inflateSync(Buffer.concat(parts)), width * channels, height, channels);

  const take = (offset: number, count: number) => {
    const taken = Buffer.alloc(width * height * count);
    for (let dot = 0; dot < width * height; dot++) {
      dots.copy(taken, dot * count, dot * channels + offset, dot * channels + offset + count);
    }
    return deflateSync(taken);
  };
  const mask = channels === 4 ? take(3, 1) : undefined;
  return { width, height, filter: 'FlateDecode', content: take(0, 3), mask };
}

/** A PNG stores each byte as its difference from a neighbour, chosen row by row. */
function restoreRows(data: Buffer, length: number, height: number, channels: number) {
  const rows = Buffer.alloc(length * height);
  for (let y = 0; y < height; y++) {
    const kind = data[y * (length + 1)];
    for (let x = 0; x < length; x++) {
      const at = y * length + x;
      const left = x < channels ? 0 : rows[at - channels];
      const above = y ? rows[at - length] : 0;
      const corner = x < channels || !y ? 0 : rows[at - length - channels];
      const neighbour = [0, left, above, (left + above) >> 1, nearest(left, above, corner)][kind];
      rows[at] = data[y * (length + 1) + 1 + x] + neighbour;
    }
  }
  return rows;
}

function nearest(left: number, above: number, corner: number) {
  const guess = left + above - corner;
  const [toLeft, toAbove, toCorner] = [left, above, corner].map((each) => Math.abs(guess - each));
  if (toLeft <= toAbove && toLeft <= toCorner) return left;
  return toAbove <= toCorner ? above : corner;
}
