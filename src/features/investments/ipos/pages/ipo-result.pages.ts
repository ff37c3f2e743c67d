/*
 * Holds the closing pages of subscribing, of selling and of setting a reminder. The first two take
 * the finished order from their facade and leave the layout, the receipt and the Success event to
 * the shared outcome component. The reminder has no order or receipt, so it uses the general
 * result page directly.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

import { holdingRows, subscriptionRows } from '../ipo-rows';
import { IpoSellFacade } from '../ipo-sell.facade';
import { IpoSubscribeFacade } from '../ipo-subscribe.facade';
import { IpoOutcomeComponent } from './ipo-outcome.component';

@Component({
  selector: 'app-ipo-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [IpoOutcomeComponent],
  template: `
    <app-ipo-outcome
      heading="private.ipoSubscribe.ipoSuccess.title"
      text="private.ipoSubscribe.ipoSuccess.subTitle"
      [company]="facade.ipoDetails?.name"
      [rows]="rows"
      [facade]="facade"
    />
  `,
})
export class IpoSubscribeSuccessComponent {
  protected readonly facade = inject(IpoSubscribeFacade);
  /**
   * Built once from the facade as it stands when the page opens, so `facade` must be declared
   * first.
   */
  protected readonly rows = subscriptionRows(this.facade);
}

/**
 * Differs from the subscription in where the name comes from: a holding has `symbolDescription`,
 * an offering has `name`.
 */
@Component({
  selector: 'app-ipo-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [IpoOutcomeComponent],
  template: `
    <app-ipo-outcome
      heading="private.ipoSell.ipoSuccess.title"
      text="private.ipoSell.ipoSuccess.subTitle"
      [company]="facade.ipoDetails?.symbolDescription"
      [rows]="rows"
      [facade]="facade"
    />
  `,
})
export class IpoSellSuccessComponent {
  protected readonly facade = inject(IpoSellFacade);
  protected readonly rows = holdingRows(this.facade.ipoDetails);
}

@Component({
  selector: 'app-reminder-set',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent],
  template: `
    <app-generic-result-page
      title="private.ipoDashboard.reminder_set.title"
      desc="private.ipoDashboard.reminder_set.desc"
      (done)="done()"
    />
  `,
})
export class ReminderSetComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Sends Back where the outcome pages send Success, because a reminder completes no order.
   */
  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Back });
  }
}
