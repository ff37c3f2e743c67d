/*
 * Shows a finished top-up, with a fuller set of rows for its receipt and a PDF to share. Payment,
 * account and card are taken from the facade once, on creation, so the payment must be stored
 * before this page opens. Only the balance is read later, through a computed.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';

import { accountRow } from '#shared/accounts/account-row';
import { balanceAfter } from '#shared/accounts/balance-after';
import { cardRow } from '#shared/cards/card-row';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { PrepaidCardTopUpFacade } from '../prepaid-card-top-up.facade';

@Component({
  selector: 'app-prepaid-card-top-up-success-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      title="private.prepaid_card_top_up.success_title"
      desc="private.prepaid_card_top_up.success_sub_title"
      receiptTest="result-action"
      shareTest="receipt-share"
      [rows]="rows"
      [receiptRows]="receiptRows()"
      [file]="pdf"
      (done)="send('success')"
    />
  `,
})
export class PrepaidCardTopUpSuccessViewComponent {
  private readonly facade = inject(PrepaidCardTopUpFacade);
  private readonly payment = this.facade.prepaidCardTopUpDataResponse;
  /**
   * A snapshot of the chosen account. It has to come before balance and rows, whose initializers
   * use it.
   */
  private readonly account = this.facade.payer.account();
  private readonly balance = balanceAfter(this.account);

  protected readonly send = eventSender();
  protected readonly pdf = sharedFile(() => this.facade.getReceiptPdf(), 'prepaid-top-up.pdf');
  /**
   * The payment may be undefined as far as the types go, so its values are read with "?." and a
   * row can be left without one. inject is allowed within this list because field initializers run
   * in the injection context.
   */
  protected readonly rows: DetailRow[] = [
    { id: 'amount', label: 'private.prepaid_card_top_up.fields.amount', value: this.payment?.amount },
    accountRow('private.prepaid_card_top_up.fields.from', this.account),
    cardRow(this.facade.selectedCard),
    { label: 'private.prepaid_card_top_up.date', value: inject(Wording).dateTime(this.payment?.paymentDate) },
    { label: 'private.prepaid_card_top_up.reference', value: this.payment?.journalId },
  ];
  /**
   * Adds the balance as a sixth row, for the receipt only. It is computed because the balance is a
   * signal read, while the five rows before it are fixed.
   */
  protected readonly receiptRows = computed(() => [
    ...this.rows,
    { id: 'balance', label: 'private.prepaid_card_top_up.balance', value: this.balance() },
  ]);
}
