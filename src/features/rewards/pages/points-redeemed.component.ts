import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { ReceiptSheetComponent } from '#shared/files/receipt-sheet.component';
import { sharedFile } from '#shared/files/shared-file';
import { amountOf } from '#shared/money/money';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { figure, rewardCardNumber } from '../cashback';
import { MuraRewardsFacade } from '../mura-rewards.facade';

/** The cashback is on the card. */
@Component({
  selector: 'app-points-redeemed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, ReceiptSheetComponent, TranslatePipe],
  template: `
    <app-generic-result-page
      title="private.muraRewards.pointsRedeemedView.title"
      desc="private.muraRewards.pointsRedeemedView.subtitle"
      [rows]="pointsRedeemedInfo.slice(1)"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="view-details"
          [text]="'private.muraRewards.pointsRedeemedView.buttons.viewDetails' | translate"
          (execute)="receipt.open()"
        />
      </ng-template>
    </app-generic-result-page>
    <app-receipt-sheet
      #receipt
      closeText="private.muraRewards.common.buttons.back"
      heading="private.muraRewards.pointsRedeemedView.hub.titleSub"
      [rows]="pointsRedeemedInfo"
      [file]="pdf"
    />
  `,
})
export class PointsRedeemedComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(MuraRewardsFacade);
  private readonly redemption = this.facade.redemption;
  private readonly booked = this.redemption.transaction.value;
  private readonly cashback = this.booked?.cashbackAmount ?? this.booked?.amountSar;

  protected readonly pdf = sharedFile(() => this.facade.getRewardsPdfByTransactionId(), 'cashback.pdf');
  protected readonly pointsRedeemedInfo = [
    {
      label: 'private.muraRewards.pointsRedeemedView.labels.pointsRedeemed',
      value: figure(this.redemption.selectedRewardPoints),
    },
    {
      label: 'private.muraRewards.pointsRedeemedView.labels.toCreditCard',
      value: rewardCardNumber(this.redemption.selectedEligibleCard),
    },
    {
      label: 'private.muraRewards.pointsRedeemedView.labels.amount',
      value: this.cashback && amountOf(this.cashback.value ?? 0),
    },
  ];

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
