/** How a typed text becomes the one that is kept, and how that one is shown. */
export interface QuiTextFormat {
  /** What stays of a typed or pasted text. */
  clean(text: string): string;
  /** The kept text as it is read, such as an IBAN in groups of four. */
  show?(text: string): string;
  /** Characters that only the shown text has. */
  separators?: RegExp;
  /** Reads all keys typed in a row, where a later one can change what an earlier one meant: "1,25" and "1,250". */
  read?(keys: string): string;
  /** The key of a message that says why a part of the text is not taken. */
  refusal?(text: string): string | undefined;
  /** Reads a pasted text that is written in another way. */
  paste?(text: string): string;
}

/** Fills a mask such as "0000 0000": each 0 takes a digit, everything else stands as it is. */
export function fillMask(digits: string, mask: string): string {
  let used = 0;
  let shown = '';
  for (const character of mask) {
    if (used === digits.length) {
      break;
    }
    shown += character === '0' ? digits[used++] : character;
  }
  return shown;
}

/** "SA4420000001" as it is read: "SA44 2000 0001". */
export const groupByFour = (text: string): string => text.replace(/(.{4})(?=.)/g, '$1 ');
