import { Pipe, type PipeTransform } from '@angular/core';

/** "0000 0160 0001". No-break spaces keep the groups on one line and, in an Arabic sentence, in their order. */
export function accountNumber(number: string | null | undefined): string {
  return (number ?? '').replace(/\s/g, '').replace(/.{4}(?=.)/g, '$&\u00a0');
}

/** The same for a line of its own: with large text it breaks between its groups. Show it left to right. */
export const breakableNumber = (number: string | null | undefined): string =>
  accountNumber(number).replaceAll('\u00a0', ' ');

/** "•••• 1234", whether or not the bank has masked the number already. Show it left to right. */
export function cardNumber(number: string | null | undefined): string {
  return number ? `••••\u00a0${number.replace(/\s/g, '').slice(-4)}` : '';
}

@Pipe({ name: 'accountNumber' })
export class AccountNumberPipe implements PipeTransform {
  readonly transform = accountNumber;
}

@Pipe({ name: 'cardNumber' })
export class CardNumberPipe implements PipeTransform {
  readonly transform = cardNumber;
}
