import { Pipe, type PipeTransform } from '@angular/core';

const OTHER_TAGS = /<(?!\/?(?:b|bdi|br|em|i|strong)(?: dir="(?:ltr|auto)")? ?\/?>)/gi;

/** A text as markup that shows it letter by letter. */
export const escapeMarkup = (text: string): string => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** For `innerHTML`: keeps line breaks and emphasis, and shows every other tag as text, above all links and pictures. */
@Pipe({ name: 'onlyEmphasis' })
export class OnlyEmphasisPipe implements PipeTransform {
  transform(text: string | null | undefined): string | undefined {
    return text?.replace(OTHER_TAGS, '&#60;');
  }
}
