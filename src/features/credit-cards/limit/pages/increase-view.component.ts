/*
 * Prepares the customer for what an increase involves before anything is asked of the bank.
 * Continue sends the name of the SIMAH flow, on which the limit flow registers the applicant and
 * lets the shared steps take over. Cancelling sends close, which leaves the flow.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { privateSimahCheck } from '#features/lending/lending.flow-names';
import { MenuListComponent, type MenuRow } from '#shared/menu/menu-list.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';

import { privateCreditCardLimit } from '../../credit-cards.flow-names';
import { CreditCardSummaryComponent } from '../../parts/credit-card-summary.component';
import { CreditCardLimitFacade } from '../credit-card-limit.facade';

/** What a higher limit takes. */
@Component({
  selector: 'app-credit-card-limit-increase-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CreditCardSummaryComponent, MenuListComponent, PageComponent],
  template: `
    <app-page
      canCancel
      [cancelEvent]="() => send('close')"
      heading="private.creditCardLimit.increase.title"
      lead="private.creditCardLimit.increase.subtitle"
      nextText="common.buttons.continue"
      (next)="send(simahCheck)"
    >
      <app-credit-card-summary [card]="card" />
      <app-menu-list inert [options]="stages" />
    </app-page>
  `,
})
export class CreditCardLimitIncreaseViewComponent {
  /**
   * Takes the SIMAH flow as well, since the page sends that flow's name besides the events of its
   * own.
   */
  protected readonly send = eventSender(privateCreditCardLimit, privateSimahCheck);
  protected readonly simahCheck = privateSimahCheck.flowName;
  protected readonly card = inject(CreditCardLimitFacade).selectedCard;
  /**
   * These rows only inform: the list is inert and its choice is not bound, so the ids are no step
   * names. Their order is that of the steps to come.
   */
  protected readonly stages: MenuRow[] = [
    { id: 'simah', icon: 'shield-check', text: 'private.creditCardLimit.increase.simah', isFact: true },
    { id: 'expenses', icon: 'calculator', text: 'private.creditCardLimit.increase.expenses', isFact: true },
    { id: 'choice', icon: 'chart-bar', text: 'private.creditCardLimit.increase.choice', isFact: true },
  ];
}
