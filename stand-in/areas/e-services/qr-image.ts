/*
 * Draws text as a square black and white PNG, built by hand from compressed rows of pixels.
 */
import { crc32, deflateSync } from 'node:zlib';

import qrcode from 'qrcode-generator';

const PIXELS_PER_SQUARE = 8;
const QUIET_SQUARES = 4;

function chunk(type: string, data: Buffer): Buffer {
  // The checksum covers type and data, while the length field counts the data alone.
  const body = Buffer.concat([Buffer.from(type), data]);
  const framed = Buffer.alloc(body.length + 8);
  framed.writeUInt32BE(data.length);
  body.copy(framed, 4);
  framed.writeUInt32BE(crc32(body), body.length + 4);
  return framed;
}

/** A QR code as a PNG of one bit for each pixel, so that a square is one byte wide. */
export function qrImage(text: string): Buffer {
  // Type 0 lets the library pick the smallest code that holds the text.
  const code = qrcode(0, 'M');
  code.addData(text);
  code.make();
  const size = code.getModuleCount();
  const places = Array.from({ length: size + 2 * QUIET_SQUARES }, (_, place) => place - QUIET_SQUARES);
  // The range test comes first because the library throws for squares outside the code.
  const isDark = (row: number, column: number) =>
    Math.min(row, column) >= 0 && Math.max(row, column) < size && code.isDark(row, column);
  // Each line starts with filter byte 0. A code of 21 squares gives 29 places, so 232 lines.
  const lines = places.flatMap((row) =>
    Array<Buffer>(PIXELS_PER_SQUARE).fill(Buffer.from([0, ...places.map((column) => (isDark(row, column) ? 0 : 255))])),
  );

  const header = Buffer.alloc(13);
  header.writeUInt32BE(lines.length, 0);
  header.writeUInt32BE(lines.length, 4);
  header[8] = 1;
  const signature = Buffer.from('89504e470d0a1a0a', 'hex');
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(lines))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
