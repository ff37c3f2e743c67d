import { Pipe, PipeTransform } from '@angular/core';

/** The beginning of a long text, followed by "...". */
@Pipe({ name: 'truncateText' })
export class TruncateTextPipe implements PipeTransform {
  transform(text: string | null | undefined, maximum?: number | null): string | undefined {
    if (!text || maximum == null || text.length <= maximum) return text ?? undefined;
    return `${text.slice(0, maximum)}...`;
  }
}
