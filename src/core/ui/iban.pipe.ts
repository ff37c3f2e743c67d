import { Pipe, PipeTransform } from '@angular/core';

/** An IBAN in groups of four, as people read it out. */
@Pipe({ name: 'iban' })
export class IbanPipe implements PipeTransform {
  transform(iban: string | null | undefined): string | undefined {
    return iban?.replaceAll(' ', '').replace(/.{4}/g, '$& ').trim();
  }
}
