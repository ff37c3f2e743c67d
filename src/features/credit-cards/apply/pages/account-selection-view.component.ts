/*
 * Shows the customer's accounts and lets them pick the one that pays the card. The check for
 * permission and the list of accounts are loaded together, and the outcome decides whether the
 * page appears or the flow moves to the rejection step. The choice is stored in the draft's payer,
 * which also enables the Next button.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { forkJoin, NEVER, of, switchMap } from 'rxjs';

import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { privateApplyCreditCard } from '../../credit-cards.flow-names';
import { AccountPanelsComponent } from '../../parts/account-panels.component';
import { ApplyCreditCardFacade } from '../apply-credit-card.facade';

/** The account that will pay the card. A customer who can't have another one hears so here, before choosing anything. */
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

  protected readonly send = eventSender(privateApplyCreditCard);
  protected readonly payer = this.facade.draft.payer;
  /**
   * If either request fails, the load fails as a whole; a failed check is not taken for a refusal.
   */
  protected readonly accounts = pageLoad(() =>
    forkJoin([this.facade.getIsAllowedToApplyCreditCard(), this.facade.loadAccounts()]).pipe(
      switchMap(([isAllowed, accounts]) => {
        if (isAllowed) return of(accounts);
        this.send('informationRejection');
        // Neither emits nor completes, so the load stays pending and no accounts are shown while
        // the flow changes to the rejection step.
        return NEVER;
      }),
    ),
  );
}
