/*
 * Shows what was redeemed, to which card and for how much, and offers the receipt as a PDF. The
 * values are read from the facade's redemption once, when the page is created, so postRewards must
 * have finished before.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { sharedFile } from '#shared/files/shared-file';
import { amountOf } from '#shared/money/money';
import { ResultWithReceiptComponent } from '#shared/results/result-with-receipt.component';

import { cashbackFor, figure, rewardCardName } from '../cashback';
import { MuraRewardsFacade } from '../mura-rewards.facade';

/** The cashback is on the card. */
@Component({
  selector: 'app-points-redeemed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ResultWithReceiptComponent],
  template: `
    <app-result-with-receipt
      title="private.muraRewards.pointsRedeemedView.title"
      desc="private.muraRewards.pointsRedeemedView.subtitle"
      receiptHeading="private.muraRewards.pointsRedeemedView.hub.titleSub"
      receiptTest="view-details"
      shareTest="receipt-share"
      [rows]="pointsRedeemedInfo.slice(1)"
      [receiptRows]="pointsRedeemedInfo"
      [file]="pdf"
      (done)="done()"
    />
  `,
})
export class PointsRedeemedComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(MuraRewardsFacade);
  private readonly redemption = this.facade.redemption;
  private readonly booked = this.redemption.transaction.value;
  /**
   * The booked cashback comes first, then the amount that was sent. Because of ??, a booked 0 is
   * kept. If both are missing, the row below works the amount out from points and ratio.
   */
  private readonly cashback = this.booked?.cashbackAmount?.value ?? this.booked?.amountSar?.value;

  /**
   * Passed as a function, so the transaction id is read when the file is asked for.
   */
  protected readonly pdf = sharedFile(() => this.facade.getRewardsPdfByTransactionId(), 'cashback.pdf');
  /**
   * The points row must stay first: the page drops it with slice(1), while the receipt shows the
   * full list.
   */
  protected readonly pointsRedeemedInfo = [
    {
      label: 'private.muraRewards.pointsRedeemedView.labels.pointsRedeemed',
      value: figure(this.redemption.selectedRewardPoints),
    },
    {
      label: 'private.muraRewards.pointsRedeemedView.labels.toCreditCard',
      value: rewardCardName(this.redemption.selectedEligibleCard),
    },
    {
      label: 'private.muraRewards.pointsRedeemedView.labels.amount',
      value:
        this.cashback === undefined
          ? cashbackFor(this.redemption.selectedRewardPoints, this.redemption.selectedEligibleCard)
          : amountOf(this.cashback),
    },
  ];

  protected done(): void {
    // Back doesn't return to the slider here: the flow's redeemedProcess answers it by leaving for
    // the credit cards.
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
