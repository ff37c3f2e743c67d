import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';
import { Wording } from '#shared/wording/wording';

import { TundraStandingOrdersFacade } from '../../tundra-standing-orders.facade';
import { orderRows, receiptLabels, totalAmount } from './order-rows';

/** The order runs again. */
@Component({
  selector: 'app-tundra-activate-standing-order-summary-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.tundraActivateStandingOrders.transfer_scheduled"
      desc="private.tundraActivateStandingOrders.between_start_and_end"
      [params]="params"
      (done)="send('back')"
    >
      <p>{{ 'private.tundraActivateStandingOrders.send_value_to_account' | translate: params }}</p>
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="so-another"
          [text]="'private.tundraActivateStandingOrders.activate_another_payment' | translate"
          (execute)="send('next')"
        />
        <qui-button
          type="full"
          data-test="so-receipt"
          [text]="'private.tundraActivateStandingOrders.view_receipt' | translate"
          (execute)="receipt.open()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet #receipt shareTest="share" [rows]="rows" [file]="pdf" />
  `,
})
export class TundraActivateStandingOrderSummaryViewComponent {
  private readonly facade = inject(TundraStandingOrdersFacade);
  private readonly wording = inject(Wording);
  protected readonly send = eventSender();
  private readonly order = this.facade.draft.intlStandingOrder ?? this.facade.request;

  protected readonly rows = orderRows(this.order, this.facade.draft, receiptLabels);
  protected readonly pdf = sharedFile(() => this.facade.getStandingOrderPdf(), 'receipt.pdf');
  protected readonly params = {
    amount: this.wording.money(totalAmount(this.order, this.facade.draft.fee) ?? this.order.amount),
    name: this.order.toAccount?.nickName ?? '',
    startDate: this.wording.date(this.order.startDate),
    endDate: this.wording.date(this.order.endDate),
  };
}
