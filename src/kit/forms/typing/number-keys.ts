import { toLatinDigits } from '../models/characters';
import type { QuiReading } from './text-format';

/** A change of a text: what stands before the cursor and behind it, as the field keeps it, and what came between. */
export interface QuiTextChange {
  before: string;
  inserted: string;
  after: string;
  /** Whether it comes key by key. A keyboard that composes tells all its keys each time. */
  isTyped: boolean;
  /** In milliseconds. */
  time: number;
}

/** After so many milliseconds the customer has seen that a key was not taken, and types on from what the field shows. */
const pause = 1000;

/**
 * Reads what is typed into a number field as one text. A later key can change what an earlier one meant ("1,25" and
 * "1,250"), and one that was not taken still counts, or "1e5" would become 15.
 */
export class QuiNumberKeys {
  /** The keys before the cursor, and what the field made of them. */
  private keys = '';
  private kept = '';
  /** Keys behind them that made no number. */
  private refused = '';
  private refusedAt = 0;

  constructor(private readonly readText: (text: string) => QuiReading) {}

  /** The next key stands behind what the field shows. */
  forget(): void {
    this.keys = this.kept;
    this.refused = '';
  }

  read({ before, inserted, after, isTyped, time }: QuiTextChange): QuiReading {
    if (before !== this.kept || !inserted) this.goOnFrom(before, after);
    if (inserted.length !== 1 || time - this.refusedAt > pause) this.refused = '';

    const typed = this.refused + toLatinDigits(inserted);
    const isNumber = !isTyped && /^[^.,٫٬،]*[1-9]/.test(typed);
    // "1,850" that is put in behind a 2 is no 21,850, but more digits may continue the number.
    const reading = isNumber && /\D/.test(typed) ? this.take(typed, '') : this.join(this.keys + typed, after);
    if (reading.text !== undefined) return reading;

    this.refused = isTyped ? typed : '';
    this.refusedAt = time;
    return isNumber ? this.take(typed, '') : reading;
  }

  private join(keys: string, after: string): QuiReading {
    const reading = this.take(joinKeys(keys) + after, after);
    if (reading.text !== undefined) this.keys = keys;
    return reading;
  }

  private take(text: string, after: string): QuiReading {
    const reading = this.readText(text);
    if (reading.text !== undefined) {
      this.kept = reading.text.slice(0, reading.text.length - after.length);
      this.forget();
    }
    return reading;
  }

  /** The cursor has moved, or something was deleted. */
  private goOnFrom(before: string, after: string): void {
    const shorter = this.keys.slice(0, -1);
    this.keys = this.readText(joinKeys(shorter) + after).text === before + after ? shorter : before;
    this.kept = before;
    this.refused = '';
  }
}

/**
 * A point that is hit twice counts once, one that comes first stands behind a zero, and groups that were complete have
 * been grouped anew since.
 */
const joinKeys = (keys: string): string =>
  keys
    .replace(/([.,٫،])\1+/g, '$1')
    .replace(/^(?=[.,٫،])/, '0')
    .replace(/^[1-9]\d{0,2}(?:,\d{3,})+/, (groups) => groups.replace(/,/g, ''));
