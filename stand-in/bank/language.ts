import type { Request } from 'express';

/** A text in English and in Arabic. */
export type Wording = readonly [english: string, arabic: string];

/** The text in the language of whoever asks. What customers write themselves has only one. */
export function inLanguageOf(request: Request, text: Wording | string): string {
  if (typeof text === 'string') return text;
  return text[String(request.headers['accept-language']).startsWith('ar') ? 1 : 0];
}
