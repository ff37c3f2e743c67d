/*
 * Joins the display text and the currency of an amount with one space, leaving out whichever is
 * missing or empty.
 */
import { Pipe, PipeTransform } from '@angular/core';

import type { Amount } from '#api/records/common/amount';

/** A sum with its currency: "1,250.00 SAR". */
@Pipe({ name: 'amount' })
export class AmountPipe implements PipeTransform {
  transform(amount: Pick<Amount, 'display' | 'currency'> | null | undefined): string {
    return [amount?.display, amount?.currency].filter(Boolean).join(' ');
  }
}
