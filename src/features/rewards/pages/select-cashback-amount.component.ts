/*
 * Lets the customer set the points on a slider, shows the cashback they bring and posts the
 * redemption. The upper end comes from the member's points and the card's terms, the lower bound
 * from the card alone. On confirmation the points are written to the facade, which builds and
 * sends the transaction. The result leads to the redeemed step or, with a reason, to the failure
 * step.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiSliderFieldModel } from '#kit/forms/models/slider-field.model';
import { QuiSliderModule } from '#kit/forms/slider/slider.component';
import { AmountComponent } from '#shared/money/amount.component';
import { failureText } from '#shared/page/failures';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { cashbackFor, figure, mostPoints, rewardCardName } from '../cashback';
import { MuraRewardsFacade } from '../mura-rewards.facade';
import { privateMuraRewards } from '../rewards.flow-names';

const { steps } = privateMuraRewards;

/** How many points, and the button that redeems them. */
@Component({
  selector: 'app-select-cashback-amount',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, DetailRowsComponent, PageComponent, QuiSliderModule, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.muraRewards.selectCashbackView.title"
      nextText="private.muraRewards.selectCashbackView.buttons.confirm"
      [lead]="'private.muraRewards.selectCashbackView.subtitle' | translate: { least: figure(least) }"
      [canGoOn]="cashbackSliderModel.value >= least"
      (next)="redeem.run()"
    >
      <p class="app-page__figure" data-test="cashback" aria-live="polite"><app-amount [amount]="cashback()" /></p>
      <qui-slider [model]="cashbackSliderModel">
        <ng-template #minValueTemplate>0</ng-template>
        <ng-template #valueTemplate>{{
          'private.muraRewards.selectCashbackView.points' | translate: { points: figure(cashbackSliderModel.value) }
        }}</ng-template>
        <ng-template #maxValueTemplate>{{ figure(cashbackSliderModel.max) }}</ng-template>
      </qui-slider>
      <app-detail-rows [rows]="rows" />
    </app-page>
  `,
})
export class SelectCashbackAmountComponent {
  private readonly facade = inject(MuraRewardsFacade);
  /**
   * The select-card page must have stored a card before this page is created, since the
   * initialisers below read its fields. They also build on each other, so their order counts.
   */
  private readonly card = this.facade.redemption.selectedEligibleCard!;
  /**
   * With 1,250 points in steps of 100 this is 1,200. A card limit below the total is taken as it
   * is: 12,000 points with a limit of 5,000 give 5,000.
   */
  private readonly redeemEligiblePoints = mostPoints(this.facade.totalRewardPoints ?? 0, this.card);

  /**
   * Templates reach only members of the component, hence the field for the imported function.
   */
  protected readonly figure = figure;
  /**
   * With || a minimum of 0 also falls through to the multiple. Having 250 points in multiples of
   * 300 leaves a maximum of 0 against a least of 300, so the button stays blocked.
   */
  protected readonly least = this.card.minPointsLimit || this.card.multiplesRedeemable || 1;

  /**
   * Starts at the maximum, so confirming without moving the slider redeems as much as possible.
   */
  protected readonly cashbackSliderModel = new QuiSliderFieldModel({
    max: this.redeemEligiblePoints,
    defaultValue: this.redeemEligiblePoints,
    step: this.card.multiplesRedeemable,
  });
  protected readonly cashback = computed(() => cashbackFor(this.cashbackSliderModel.value, this.card));
  protected readonly rows = [
    { label: 'private.muraRewards.common.labels.totalRewardPoints', value: figure(this.facade.totalRewardPoints) },
    { label: 'private.muraRewards.pointsRedeemedView.labels.toCreditCard', value: rewardCardName(this.card) },
    {
      label: 'private.muraRewards.selectCashbackView.pointsCanBeRedeemedInMultiples',
      value: figure(this.card.multiplesRedeemable),
    },
  ];

  protected readonly redeem = pageAction(
    () => {
      // Must happen before postRewards, which takes the points from the redemption and not as an
      // argument.
      this.facade.redemption.selectedRewardPoints = this.cashbackSliderModel.value;
      return this.facade.postRewards();
    },
    {
      flow: privateMuraRewards,
      next: 'redeemed',
      // The reason travels as step data; the failure page chooses its texts by it.
      failed: (failure) => ({ name: steps.failure, data: { reason: failureText(failure) } }),
    },
  );
}
