import bidiFactory from 'bidi-js';
import type PDFDocument from 'pdfkit';

export type PdfDocument = typeof PDFDocument;

const bidi = bidiFactory();

/** With features named, PDFKit shapes a text as a whole instead of word by word from the left. */
const WHOLE = { features: [], lineBreak: false };

/** A line's stretches of one direction, from left to right, each in the form in which the font lays it out rightly. */
export function runsOf(line: string): string[] {
  const embedding = bidi.getEmbeddingLevels(line);
  const { levels } = embedding;
  const runs: number[][] = [];
  for (const index of bidi.getReorderedIndices(line, embedding)) {
    const before = runs.at(-1)?.at(-1);
    if (before !== undefined && levels[before] === levels[index]) runs.at(-1)?.push(index);
    else runs.push([index]);
  }
  const mirrored = bidi.getMirroredCharactersMap(line, levels);
  return runs.map((run) => {
    const letters = run.map((index) => mirrored.get(index) ?? line[index]);
    // The font joins Arabic letters in reading order, and turns the run round itself.
    return (/\p{Script=Arabic}/u.test(letters.join('')) ? letters.reverse() : letters).join('');
  });
}

/** Breaks a text into lines of at most this width, in the document's current font. */
export function wrap(document: PdfDocument, text: string, width: number): string[] {
  const lines: string[] = [];
  for (const word of text.split(/\s+/)) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length > 0 && document.widthOfString(longer, WHOLE) <= width) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** Writes one line, of any mixture of Arabic and Latin, with its left or right edge at `x`. */
export function writeLine(document: PdfDocument, line: string, x: number, y: number, edge: 'left' | 'right') {
  const runs = runsOf(line).map((text) => ({ text, width: document.widthOfString(text, WHOLE) }));
  let left = edge === 'left' ? x : x - runs.reduce((sum, { width }) => sum + width, 0);
  for (const { text, width } of runs) {
    document.text(text, left, y, WHOLE);
    left += width;
  }
}
