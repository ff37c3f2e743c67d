/*
 * Plays through paying bills: choose a payer, see whether it covers the total, then open a
 * receipt. The constructor fills the payer model with accounts and a card, and the template asks
 * that model whether the button may be used. The receipt rows are computed from the same model, so
 * they name the account or card that was picked.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';

import { Account } from '#api/records/accounts/account';
import { Card } from '#api/records/credit-cards/card';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { PayingAccount } from '#shared/accounts/paying-account';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { amountOf, sumOf } from '#shared/money/money';
import type { DetailRow } from '#shared/rows/detail-rows.component';
import { accountNumber, cardNumber } from '#shared/wording/account-number';
import { Wording } from '#shared/wording/wording';

/**
 * Together 340, which lies between the two account balances offered below: 120 is too little,
 * 84,250.75 is enough.
 */
const bills = [212.4, 127.6];

@Component({
  selector: 'app-shared-payment-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PayingAccountComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-paying-account [model]="payer" [amount]="total" />
    <qui-button
      type="full"
      [disabled]="!payer.covers(total)"
      [text]="'playground.payment.receipt' | translate"
      (execute)="receipt.open()"
    />
    <app-receipt-sheet #receipt [rows]="rows()" [file]="pdf" />
  `,
  styles: ':host { display: grid; gap: var(--space-4); }',
})
export class SharedPaymentExampleComponent {
  private readonly translate = inject(TranslateService);
  private readonly wording = inject(Wording);

  protected readonly payer = new PayingAccount();
  protected readonly total = amountOf(sumOf(bills));
  /**
   * The content is built in memory, so no request is made. It holds a PDF header and no pages.
   */
  protected readonly pdf = sharedFile(() => of(new Blob(['%PDF-1.4'])), 'receipt.pdf');
  /**
   * Worked out when the sheet first reads it and again when a signal it read has changed. The
   * payer is read inside the function for that reason; reading it outside would fix the rows to
   * the first payer.
   */
  protected readonly rows = computed((): DetailRow[] => [
    {
      label: this.translate.instant('playground.payment.bills'),
      value: this.wording.counted('playground.payment.bill-count', bills.length),
    },
    {
      label: this.translate.instant('playground.boxed.from'),
      value: accountNumber(this.payer.account()?.number) || cardNumber(this.payer.card()?.number),
    },
    { label: this.translate.instant('playground.payment.date'), value: this.wording.dateTime('2024-03-14T14:30:00') },
    { label: this.translate.instant('playground.payment.hijri'), value: this.wording.date('1445-09-04') },
    { label: this.translate.instant('playground.payment.total'), value: this.total, isTotal: true },
  ]);

  /**
   * Field initialisers have run by now, so the payer model and the translations are ready to use.
   */
  constructor() {
    // The id is appended to a fixed prefix: id 1 gives the number 000001600001. It is a string, so
    // the leading zeros survive, and ids stay distinct in both id and number.
    const account = (id: number, name: string, balance: number) =>
      new Account({
        id,
        nickName: this.translate.instant(name),
        number: `00000160000${id}`,
        status: 'ACTIVE',
        balance: amountOf(balance),
      });
    this.payer.offer([
      account(1, 'playground.shared.account', 84_250.75),
      account(2, 'playground.shared.savings', 120),
    ]);
    // Lets the user pay by card too. The "from" row then falls back to the card number when the
    // account gives no text.
    this.payer.offerCards([new Card({ id: 1, number: '4000123412349876', balance: amountOf(15_000) })]);
  }
}
