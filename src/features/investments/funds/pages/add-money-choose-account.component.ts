/*
 * Lets the customer pick the cash account and the payer, both kept in the facade, and then asks
 * for the exchange rate. That request is a transfer without an amount; its answer lies in the
 * facade's store, where the amount page finds the rate.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { type PaymentSource } from '#shared/accounts/paying-account';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { GenericInfoModalComponent } from '#shared/results/generic-info-modal.component';

import { privateOrlacInvestment } from '../../investments.flow-names';
import { OrlacInvestmentFacade } from '../orlac-investment.facade';

/** Which cash account gets the money, and which account pays. */
@Component({
  selector: 'app-add-money-choose-account',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericInfoModalComponent, PageComponent, PayingAccountComponent, QuiButtonModule, TranslatePipe],
  templateUrl: './add-money-choose-account.component.html',
})
export class AddMoneyChooseAccountComponent {
  private readonly emptyAccount = viewChild.required(GenericInfoModalComponent);
  protected readonly facade = inject(OrlacInvestmentFacade);

  protected readonly accounts = pageLoad(() => this.facade.loadAccountsList());
  /**
   * Needs both accounts chosen, because the facade builds the request from them.
   */
  protected readonly askForRate = pageAction(() => this.facade.postCapitaltransfers(), {
    flow: privateOrlacInvestment,
    next: 'addMoneyDepositAmount',
  });
  protected readonly optionTest = ({ number }: PaymentSource) => `account-${number}`;

  protected selectFromAccount({ balance }: PaymentSource): void {
    // The amount was meant in the currency of the account before.
    this.facade.draft.amount = undefined;
    // Only a balance of exactly 0 opens the notice; an unknown balance does not count as empty.
    if (balance?.value === 0) this.emptyAccount().open();
  }
}
