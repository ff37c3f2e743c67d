/*
 * Tells the customer that the order is scheduled, with a receipt, its PDF and a way to activate
 * another. Everything is read once from the activated order and the draft, when the page is
 * created. The two ways out send `back` and `next`, which the flow's `summaryProcess` tells apart.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { escapeMarkup } from '#core/ui/markup';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { accountName } from '#shared/accounts/account-row';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';
import { Wording } from '#shared/wording/wording';

import { TundraStandingOrdersFacade } from '../../tundra-standing-orders.facade';
import { orderRows, receiptLabels, totalAmount } from './order-rows';

/** The order runs again. */
@Component({
  selector: 'app-tundra-activate-standing-order-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, ResultWithReceiptComponent, TranslatePipe],
  template: `
    <app-result-with-receipt
      title="private.tundraActivateStandingOrders.transfer_scheduled"
      [desc]="lines"
      receiptTest="so-receipt"
      [receiptRows]="rows"
      [file]="pdf"
      (done)="send('back')"
    >
      <qui-button
        type="full"
        typeStyle="tertiary"
        data-test="so-another"
        [text]="'private.tundraActivateStandingOrders.activate_another_payment' | translate"
        (execute)="send('next')"
      />
    </app-result-with-receipt>
  `,
})
export class TundraActivateStandingOrderSummaryViewComponent {
  private readonly facade = inject(TundraStandingOrdersFacade);
  private readonly wording = inject(Wording);
  protected readonly send = eventSender();
  /**
   * Must stay above `rows` and `params`: fields are set from top to bottom, and both read it.
   */
  private readonly order = this.facade.activated;

  protected readonly rows = orderRows(this.order, this.facade.draft, receiptLabels);
  protected readonly pdf = sharedFile(() => this.facade.getStandingOrderPdf(), 'receipt.pdf');
  /**
   * `totalAmount` gives nothing when the fee is in another currency; the text then names the
   * amount without the fee.
   */
  private readonly params = {
    amount: this.wording.money(totalAmount(this.order, this.facade.draft.fee) ?? this.order.amount),
    name: accountName(this.order.toAccount),
    startDate: this.wording.date(this.order.startDate),
    endDate: this.wording.date(this.order.endDate),
  };
  /**
   * Each line is escaped before the join, so characters of markup in a beneficiary's name appear
   * as text while the line break between the two still works. `inject` is allowed inside `map`
   * because the callback runs while the field is being set.
   */
  protected readonly lines = [
    'private.tundraActivateStandingOrders.between_start_and_end',
    'private.tundraActivateStandingOrders.send_value_to_account',
  ]
    .map((key) => escapeMarkup(inject(TranslateService).instant(key, this.params)))
    .join('<br>');
}
