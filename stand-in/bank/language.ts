import type { NextFunction, Request, Response } from 'express';

/** A text in English and in Arabic. */
export type Wording = readonly [english: string, arabic: string];

/** The text in the language of whoever asks. What customers write themselves has only one. */
export function inLanguageOf(request: Request, text: Wording | string): string {
  if (typeof text === 'string') return text;
  return text[String(request.headers['accept-language']).startsWith('ar') ? 1 : 0];
}

const isWording = (value: unknown): value is Wording =>
  Array.isArray(value) && value.length === 2 && /\p{Script=Arabic}/u.test(String(value[1]));

/** A record may hold a `Wording` wherever it has a text: it goes out in the language of whoever asks. */
export function answerInTheirLanguage(request: Request, response: Response, next: NextFunction): void {
  const translate = (_name: string, value: unknown) => (isWording(value) ? inLanguageOf(request, value) : value);
  response.json = (record: unknown) => response.type('json').send(JSON.stringify(record, translate));
  next();
}
