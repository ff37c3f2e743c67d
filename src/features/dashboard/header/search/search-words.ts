import { Pipe, type PipeTransform } from '@angular/core';

import { escapeMarkup } from '#core/ui/markup';
import { comparable, cutAtMatches } from '#kit/forms/models/search-text';

const LEAST_LETTERS = 2;

const wordsOf = (search: string | null | undefined): string[] => comparable(search).split(/\s+/).filter(Boolean);

/** Whether the texts hold every typed word between them. A single letter finds nothing. */
export function holdsWords(texts: readonly (string | undefined)[], search: string): boolean {
  const held = comparable(texts.join(' '));
  return search.trim().length >= LEAST_LETTERS && wordsOf(search).every((word) => held.includes(word));
}

/** Marks every typed word. Bind the result to `innerHTML`: the marks are its only markup. */
@Pipe({ name: 'highlightWords' })
export class HighlightWordsPipe implements PipeTransform {
  transform(text: string | null | undefined, search: string | null | undefined): string {
    return cutAtMatches(text ?? '', wordsOf(search))
      .map((part, index) => (index % 2 ? `<span class="highlight">${escapeMarkup(part)}</span>` : escapeMarkup(part)))
      .join('');
  }
}
