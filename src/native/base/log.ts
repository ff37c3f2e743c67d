import { isDevMode } from '@angular/core';

/** A console line: its fixed text, or the text with a value beside it. */
export type LogLine = string | readonly [text: string, value: unknown];

/** Writes the fixed text, and the value only while developing: it may hold a customer's data. */
export function log(line: LogLine): void {
  console.log(...shown(line));
}

/** Like `log`, as an error. */
export function logError(line: LogLine): void {
  console.error(...shown(line));
}

function shown(line: LogLine): readonly unknown[] {
  if (typeof line === 'string') {
    return [line];
  }
  return isDevMode() ? line : line.slice(0, 1);
}
