import { createRequire } from 'node:module';

import type { Response } from 'express';

import { inLanguageOf, type Wording } from './language.ts';
import { type PdfDocument, wrap, writeLine } from './pdf-text.ts';

/** A label and its value: a text, a `Wording`, a number or an amount of `money`. A line without a value is left out. */
export type PdfLine = readonly [label: Wording, value: unknown];

export interface PdfContent {
  title: Wording;
  lines: readonly PdfLine[];
  /** Running text below the lines, as in a letter or a contract. */
  paragraphs?: readonly Wording[];
  /** It goes on over as many pages as it needs. */
  table?: {
    /** `share` is a column's width beside the others, 1 unless given. Amounts stand at the end of their column. */
    columns: readonly { heading: Wording; share?: number; isAmount?: boolean }[];
    rows: readonly (readonly unknown[])[];
  };
}

const require = createRequire(import.meta.url);
const REGULAR = require.resolve('@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf');
const BOLD = require.resolve('@expo-google-fonts/rubik/600SemiBold/Rubik_600SemiBold.ttf');

const PAGE = { width: 595, height: 842, margin: 48 };
const WIDTH = PAGE.width - 2 * PAGE.margin;
const COLOUR = { brand: '#0a2e40', ink: '#17212b', quiet: '#5b6773', rule: '#dfe4e8' };
const BANK: Wording = ['Orla bank', 'بنك أورلا'];

interface Cell {
  value: unknown;
  share?: number;
  isAmount?: boolean;
  isBold?: boolean;
  colour?: string;
}

/** Pages that are filled row by row, from the right in Arabic. */
class Sheet {
  // Loaded with the first PDF: most runs of the bank never write one.
  private readonly document = new (require('pdfkit') as PdfDocument)({ autoFirstPage: false });
  private readonly isArabic: boolean;
  private y = 0;
  /** Writes what every further page begins with. */
  repeat?: () => void;

  constructor(private readonly response: Response) {
    this.isArabic = inLanguageOf(response.req, ['en', 'ar']) === 'ar';
    this.addPage();
  }

  row(cells: readonly Cell[], { size = 10.5, isRuled = true } = {}): void {
    const unit = WIDTH / cells.reduce((sum, { share = 1 }) => sum + share, 0);
    const use = ({ isBold }: Cell) => this.document.font(isBold ? BOLD : REGULAR).fontSize(size);
    const texts = cells.map((cell) => wrap(use(cell), this.textOf(cell.value), unit * (cell.share ?? 1) - 8));
    const lineHeight = size * 1.5;
    const height = Math.max(...texts.map(({ length }) => length)) * lineHeight + size;
    if (this.y + height > PAGE.height - PAGE.margin) this.addPage();

    let start = PAGE.margin;
    cells.forEach((cell, column) => {
      const end = start + unit * (cell.share ?? 1);
      const x = cell.isAmount ? end : start;
      const edge = this.isArabic === !!cell.isAmount ? 'left' : 'right';
      use(cell).fillColor(cell.colour ?? COLOUR.ink);
      texts[column].forEach((line, index) => {
        const y = this.y + size * 0.65 + index * lineHeight;
        writeLine(this.document, line, this.isArabic ? PAGE.width - x : x, y, edge);
      });
      start = end;
    });
    this.y += height;
    if (isRuled) this.document.rect(PAGE.margin, this.y, WIDTH, 0.5).fill(COLOUR.rule);
  }

  space(): void {
    this.y += 18;
  }

  finish(): Buffer {
    this.document.end();
    const chunks: Buffer[] = [];
    for (let chunk = this.document.read(); chunk; chunk = this.document.read()) chunks.push(chunk as Buffer);
    return Buffer.concat(chunks);
  }

  private addPage(): void {
    this.document.addPage({ size: [PAGE.width, PAGE.height], margin: 0 });
    this.document.rect(0, 0, PAGE.width, 70).fill(COLOUR.brand);
    this.y = 12;
    this.row([{ value: BANK, isBold: true, colour: 'white' }], { size: 18, isRuled: false });
    this.y = 90;
    this.repeat?.();
  }

  private textOf(value: unknown): string {
    if (Array.isArray(value)) return inLanguageOf(this.response.req, value as unknown as Wording);
    return String((value as { customDisplay?: string } | null)?.customDisplay ?? value ?? '');
  }
}

/** Answers a PDF on the bank's paper, in the language of the request. */
export function sendPdf(response: Response, content: PdfContent): void {
  response.type('application/pdf').send(pdfOf(response, content));
}

/** The same as bytes, for an archive. */
export function pdfOf(response: Response, { title, lines, paragraphs = [], table }: PdfContent): Buffer {
  const sheet = new Sheet(response);
  sheet.row([{ value: title, isBold: true }], { size: 16, isRuled: false });
  for (const [label, value] of lines) {
    if (value === undefined || value === null || value === '') continue;
    sheet.row([
      { value: label, colour: COLOUR.quiet },
      { value, share: 2, isBold: true },
    ]);
  }
  sheet.space();
  for (const value of paragraphs) sheet.row([{ value }], { isRuled: false });
  if (table) {
    const { columns, rows } = table;
    const headings = columns.map((column) => ({ ...column, value: column.heading, isBold: true }));
    const writeHeadings = () => sheet.row(headings, { size: 9 });
    writeHeadings();
    sheet.repeat = writeHeadings;
    for (const row of rows) {
      const cells = columns.map((column, index) => ({ ...column, value: row[index] }));
      sheet.row(cells, { size: 9 });
    }
  }
  return sheet.finish();
}
