import { Injectable, Pipe, PipeTransform } from '@angular/core';

/** The name in a biller's description "12: Water"; also for use in code. */
@Injectable({ providedIn: 'root' })
@Pipe({ name: 'removePreColonText' })
export class RemovePreColonTextPipe implements PipeTransform {
  transform(text: string | null | undefined): string | undefined {
    if (!text?.includes(':')) return text ?? undefined;
    return text.split(':')[1].trim();
  }
}
