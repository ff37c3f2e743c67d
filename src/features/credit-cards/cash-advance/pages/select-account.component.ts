/*
 * Lets the customer choose the account for the advance. The facade loads the accounts, and the
 * panels work on the draft's `target`, whose `account()` must hold something before the page lets
 * the customer go on. The next button then sends the step name `selectAmount`, which the flow
 * answers by going forward from this step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { privateCashAdvance } from '../../credit-cards.flow-names';
import { AccountPanelsComponent } from '../../parts/account-panels.component';
import { CashAdvanceFacade } from '../cash-advance.facade';

@Component({
  selector: 'app-cash-advance',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountPanelsComponent, PageComponent],
  template: `
    <app-page
      heading="private.cashAdvance.mainstep.title"
      lead="private.cashAdvance.mainstep.desc"
      nextText="private.cashAdvance.common.buttons.next"
      [load]="accounts"
      [canGoOn]="!!target.account()"
      (next)="send('selectAmount')"
    >
      <app-account-panels [model]="target" />
    </app-page>
  `,
})
export class CashAdvanceSelectAccountComponent {
  private readonly facade = inject(CashAdvanceFacade);

  protected readonly send = eventSender(privateCashAdvance);
  protected readonly target = this.facade.draft.target;
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
}
