/*
 * Turns one transaction into the label and value rows of its details. The rows are worked out
 * again when the transaction input changes, while editing the note, reporting an incident and
 * cancelling are handed to the parent as events without a payload, so the parent must know which
 * transaction is shown.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { AccountTransaction } from '#api/records/accounts/transactions';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AmountComponent } from '#shared/money/amount.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

/** Everything about one transaction, and what can be done about it. */
@Component({
  selector: 'app-transaction-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, DetailRowsComponent, QuiIconsModule, TranslatePipe],
  templateUrl: './transaction-details.component.html',
  styleUrl: '../details.scss',
})
export class TransactionDetailsComponent {
  private readonly wording = inject(Wording);

  readonly transaction = input.required<AccountTransaction>();
  /** The customer's own words for it. */
  readonly note = input<string>();
  /**
   * False unless the parent says otherwise; nothing here derives it from the transaction.
   */
  readonly canBeCancelled = input(false);

  readonly editNote = output();
  readonly reportIncident = output();
  readonly cancelTransfer = output();

  /**
   * With ||, an empty string gives a dash just as a missing value does: a transactionType of ''
   * shows '-'. The balance has no such fallback, and takes its currency from the transaction's
   * amount.
   */
  protected readonly rows = computed((): DetailRow[] => {
    const shown = this.transaction();
    return [
      { label: 'private.accounts.status', value: shown.paymenentStatus || '-' },
      { label: 'private.accounts.type', value: shown.transactionType || '-' },
      { label: 'private.accounts.date', value: this.wording.date(shown.formattedProcessingDate) || '-' },
      {
        label: 'private.accounts.balance',
        value: { display: shown.balance?.display, currency: shown.amount?.currency },
      },
      { label: 'private.accounts.description', value: shown.transactionExtraDescription || '-' },
    ];
  });
}
