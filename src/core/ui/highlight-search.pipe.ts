import { Pipe, PipeTransform } from '@angular/core';

const OPEN = "<span class='highlight'>";
const CLOSE = '</span>';

/** Marks what the customer searched for. Bind the result to `innerHTML`, which takes out everything unsafe. */
@Pipe({ name: 'highlightSearch' })
export class HighlightSearchPipe implements PipeTransform {
  transform(text: string | null | undefined, search: string | null | undefined): string | undefined {
    if (!text || !search) return text ?? undefined;
    const literal = search.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
    return text.replaceAll(OPEN, '').replaceAll(CLOSE, '').replace(new RegExp(literal, 'gi'), `${OPEN}$&${CLOSE}`);
  }
}
