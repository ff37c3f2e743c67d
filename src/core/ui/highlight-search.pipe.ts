import { Pipe, PipeTransform } from '@angular/core';

import { cutAtMatches } from '#kit/forms/models/search-text';

import { escapeMarkup } from './markup';

const OPEN = "<span class='highlight'>";
const CLOSE = '</span>';

/** Marks what the customer searched for. Bind the result to `innerHTML`: the marks are its only markup. */
@Pipe({ name: 'highlightSearch' })
export class HighlightSearchPipe implements PipeTransform {
  transform(text: string | null | undefined, search: string | null | undefined): string | undefined {
    if (!text) return text ?? undefined;
    const unmarked = text.replaceAll(OPEN, '').replaceAll(CLOSE, '');
    const parts = cutAtMatches(unmarked, [search ?? '']).map(escapeMarkup);
    return parts.map((part, index) => (index % 2 ? OPEN + part + CLOSE : part)).join('');
  }
}
