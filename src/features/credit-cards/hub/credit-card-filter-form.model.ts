/*
 * Adds two multiple choices to the shared filter form and folds them, as joined text, into the
 * filter that the form yields.
 */
import { signal } from '@angular/core';

import { CardsDetailsFilterFormModel } from '#shared/cards/transactions/card-filter-form.model';
import type { CardTransactionFilter } from '#shared/cards/transactions/card-transaction';

/** A credit card is searched by amounts and period, both required, and by any number of types and statuses. */
export class CreditCardFilterFormModel extends CardsDetailsFilterFormModel {
  readonly types = signal<readonly string[]>([]);
  readonly statuses = signal<readonly string[]>([]);

  constructor() {
    super({
      needsRanges: true,
      amountHint: 'private.creditCards.form.sar',
      periodText: 'private.creditCards.form.time_period',
      periodHint: 'private.creditCards.form.all_time',
    });
  }

  override getFilter(): CardTransactionFilter | undefined {
    const ranges = super.getFilter();
    // `['A', 'B']` becomes `'A; B'`. An empty choice joins to an empty string, which `||` turns
    // into undefined so that it doesn't count as a filter.
    const [typeTrans, txStatus] = [this.types(), this.statuses()].map((keys) => keys.join('; ') || undefined);
    // One criterion is enough for a filter; without ranges the spread adds nothing.
    return ranges || typeTrans || txStatus ? { ...ranges, typeTrans, txStatus } : undefined;
  }

  override resetFields(): void {
    super.resetFields();
    this.types.set([]);
    this.statuses.set([]);
  }
}
