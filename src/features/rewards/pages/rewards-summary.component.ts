/*
 * Shows the total points and, if some are about to expire, their number and date. The membership
 * is read once at creation, which suffices because the flow's start leads to the failure step when
 * there is none. Going on is blocked while the total is 0 or missing.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { PageComponent } from '#shared/page/page.component';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { Wording } from '#shared/wording/wording';

import { figure } from '../cashback';
import { MuraRewardsFacade } from '../mura-rewards.facade';
import { privateMuraRewards } from '../rewards.flow-names';

/** The customer's points, and those that expire next. */
@Component({
  selector: 'app-rewards-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      heading="private.muraRewards.common.title"
      lead="private.muraRewards.summaryView.subtitle"
      nextText="private.muraRewards.summaryView.redeem"
      [canGoOn]="!!membership?.totalPoints"
      (next)="next()"
    >
      <h2>{{ 'private.muraRewards.common.labels.totalRewardPoints' | translate }}</h2>
      <p class="app-page__figure" data-test="reward-points">{{ points }}</p>
      @if (membership?.expiringPoints) {
        <app-detail-rows [rows]="expiry" />
      }
    </app-page>
  `,
})
export class RewardsSummaryComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Must stay above points and expiry, whose initialisers read it.
   */
  protected readonly membership = inject(MuraRewardsFacade).loyaltyReward;
  /**
   * A missing total is shown as 0, and 1250 as 1,250.
   */
  protected readonly points = figure(this.membership?.totalPoints);
  /**
   * inject works here because field initialisers run in an injection context; it would throw
   * inside a method called later.
   */
  protected readonly expiry = [
    { label: 'private.muraRewards.summaryView.expiringPoints', value: figure(this.membership?.expiringPoints) },
    {
      label: 'private.muraRewards.summaryView.expiryDate',
      value: inject(Wording).date(this.membership?.pointsExpiryDate),
    },
  ];

  protected next(): void {
    // The event bears the name of the step, and summaryProcess passes it to goForward.
    this.activeFlow.sendEvent({ name: privateMuraRewards.steps.selectCard });
  }
}
