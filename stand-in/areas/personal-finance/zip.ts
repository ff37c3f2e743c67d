/*
 * Builds a ZIP archive in memory, without compression. Each file adds a local entry and a matching
 * directory record, and the two buffers are joined at the end with a closing record that tells
 * where the directory starts.
 */
import { crc32 } from 'node:zlib';

/** Little-endian numbers, each with its size in bytes. */
const fields = (...values: (readonly [size: number, value: number])[]) =>
  Buffer.concat(
    values.map(([size, value]) => {
      const bytes = Buffer.alloc(size);
      // Node writes at most 6 bytes this way, so longer fields have to be split.
      bytes.writeUIntLE(value, 0, size);
      return bytes;
    }),
  );

/**
 * A ZIP date packs years since 1980, month and day as year * 512 + month * 32 + day: 0 + 32 + 1 =
 * 33.
 */
const FIRST_OF_JANUARY_1980 = 33;

/** An archive that stores its files as they are. */
export function zipOf(files: readonly { name: string; bytes: Buffer }[]): Buffer {
  let entries = Buffer.alloc(0);
  let directory = Buffer.alloc(0);
  for (const { name, bytes } of files) {
    // The header needs the length in bytes, which for an Arabic name is more than its number of
    // characters.
    const title = Buffer.from(name);
    // These 26 bytes are the same in the local entry and in the directory. The size appears twice,
    // as stored and as unpacked, and both are equal without compression.
    const header = fields(
      [2, 20],
      [6, 0],
      [2, FIRST_OF_JANUARY_1980],
      [4, crc32(bytes)],
      [4, bytes.length],
      [4, bytes.length],
      [2, title.length],
      [2, 0],
    );
    // Must run before the entry is appended, because entries.length is still the offset at which
    // this file will start. The first file gets 0. If it has 5 bytes and a 5-byte name, it takes 4
    // + 26 + 5 + 5 = 40 bytes, and the next file gets 40.
    directory = Buffer.concat([
      directory,
      fields([4, 0x02014b50], [2, 20]),
      header,
      fields([6, 0], [4, 0], [4, entries.length]),
      title,
    ]);
    entries = Buffer.concat([entries, fields([4, 0x04034b50]), header, title, bytes]);
  }
  // The directory follows the entries directly, so their length is also its offset. An empty list
  // gives just this record of 22 bytes.
  const end = fields(
    [4, 0x06054b50],
    [4, 0],
    [2, files.length],
    [2, files.length],
    [4, directory.length],
    [4, entries.length],
    [2, 0],
  );
  return Buffer.concat([entries, directory, end]);
}
