import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { AccountPanelsComponent } from '../../parts/account-panels.component';
import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

@Component({
  selector: 'app-apply-credit-card-account-selection-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountPanelsComponent, PageComponent],
  template: `
    <app-page
      canCancel
      canGoBack="false"
      heading="private.applyCreditCard.accountSelection.title"
      lead="private.applyCreditCard.accountSelection.subtitle"
      nextText="private.applyCreditCard.buttons.next"
      [load]="accounts"
      [canGoOn]="!!payer.account()"
      (next)="send('next')"
    >
      <app-account-panels [model]="payer" />
    </app-page>
  `,
})
export class ApplyCreditCardAccountSelectionViewComponent {
  private readonly facade = inject(ApplyCreditCardFacade);

  protected readonly send = eventSender();
  protected readonly payer = this.facade.draft.payer;
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
}
