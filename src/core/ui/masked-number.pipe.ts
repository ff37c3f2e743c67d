import { Pipe, PipeTransform } from '@angular/core';

/** A card or account number with its middle hidden: "4000 *** *** 1234". Without a long number nothing is shown. */
@Pipe({ name: 'maskedNumber' })
export class MaskedNumberPipe implements PipeTransform {
  transform(text: string | null | undefined): string {
    const [digits] = /\d{9,}/.exec(text ?? '') ?? [];
    return text && digits ? text.replace(digits, `${digits.slice(0, 4)} *** *** ${digits.slice(-4)}`) : '';
  }
}
