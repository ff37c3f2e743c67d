/*
 * Shows the receipts of one payment as slides in a sheet, which a parent opens by calling
 * `open()`. The slide in view is held in `shown`: the slides write it through a two-way binding,
 * and the line above them reads its place from it. The slides are only rendered while `isOpen` is
 * true, and the sheet's `closed` event sets it back to false.
 */
import { ChangeDetectionStrategy, Component, input, linkedSignal, signal, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ReceiptSheetComponent } from '../files/receipt-sheet.component';
import { type SharedFile } from '../files/shared-file';
import { SlidesComponent } from '../transactions/slides.component';
import { type PaymentFacts, PaymentFactsComponent } from './payment-facts.component';

/** The receipts of a payment in a sheet, a slide for each line. The PDF is that of the whole payment. */
@Component({
  selector: 'app-payment-receipts, app-bill-payment-receipt, app-invoice-payment-receipt, app-recharge-receipt',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PaymentFactsComponent, ReceiptSheetComponent, SlidesComponent, TranslatePipe],
  template: `
    <app-receipt-sheet [rows]="[]" [file]="file()" (closed)="isOpen.set(false)">
      @if (receipts().length > 1) {
        <p role="status">
          {{
            'components.payments.receiptPlace'
              | translate: { place: receipts().indexOf(shown()) + 1, count: receipts().length }
          }}
        </p>
      }
      @if (isOpen()) {
        <app-slides [items]="receipts()" [(selected)]="shown">
          <ng-template let-receipt><app-payment-facts [facts]="receipt" /></ng-template>
        </app-slides>
      }
    </app-receipt-sheet>
  `,
  styles: 'p { color: var(--ink-600); font-size: var(--text-s); }',
})
export class PaymentReceiptsComponent {
  private readonly sheet = viewChild.required(ReceiptSheetComponent);

  readonly receipts = input.required<readonly PaymentFacts[]>();
  readonly file = input.required<SharedFile>();

  protected readonly isOpen = signal(false);
  /**
   * Goes back to the first receipt whenever `receipts` gets a new list. The template finds its
   * place by identity, so it must be an object of that list: the second of three has index 1 and
   * is announced as place 2, count 3.
   */
  protected readonly shown = linkedSignal(() => this.receipts()[0]);

  open(): void {
    // A new list resets `shown`, but reopening the same list does not; without this line the sheet
    // would open at the slide that was left last.
    this.shown.set(this.receipts()[0]);
    this.isOpen.set(true);
    this.sheet().open();
  }
}
