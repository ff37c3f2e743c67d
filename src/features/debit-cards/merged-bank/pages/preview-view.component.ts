/*
 * Shows the future card with the customer's name on it and lets them pick the account it pays
 * from. The accounts are loaded into `payer`, which holds the choice while the page is open, and
 * Next stays closed until there is one. Going on copies the choice into the shared draft, from
 * which the order is later built.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { PayingAccount } from '#shared/accounts/paying-account';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { CardFaceComponent } from '#shared/cards/card-face.component';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { NewCardFacade } from '../../new-card/new-card.facade';

/** The card to be, and the account that it pays from. */
@Component({
  selector: 'app-tundra-activate-virtual-card-preview-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CardFaceComponent, PageComponent, PayingAccountComponent],
  template: `
    <app-page
      heading="private.newDebitCard.preview.debitTitle"
      lead="private.newDebitCard.preview.subtitle"
      nextText="private.tundraActivateVirtualCard.common.buttons.configureCard"
      [load]="accounts"
      [canGoOn]="!!payer.account()"
      (next)="configureCard()"
    >
      <app-card-face [picture]="draft.pathImageCard" [name]="names.value()?.at(0)?.value" />
      <app-paying-account
        label="private.tundraActivateVirtualCard.preview.account"
        [placeholder]="'private.tundraActivateVirtualCard.preview.selectAccount'"
        [model]="payer"
      />
    </app-page>
  `,
})
export class TundraActivateVirtualCardPreviewViewComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly facade = inject(NewCardFacade);
  private readonly send = eventSender();

  protected readonly draft = this.facade.draft;
  protected readonly payer = new PayingAccount();
  protected readonly accounts = pageLoad(() => this.payer.load(this.accountsFacade.getAccounts(false)));
  /**
   * The card face shows the first of these names and none until they are there. Loading them also
   * selects that first name in the draft, if no name was chosen before.
   */
  protected readonly names = pageLoad(() => this.facade.loadUserNameOptions());

  constructor() {
    // Puts back the account chosen on an earlier visit. On the first visit the draft has none,
    // because this flow starts with an empty draft.
    this.payer.choose(this.draft.account);
  }

  protected configureCard(): void {
    // Written before the event is sent, so that the next step already finds the account in the
    // draft.
    this.draft.account = this.payer.account();
    this.send(FlowEvents.Next);
  }
}
