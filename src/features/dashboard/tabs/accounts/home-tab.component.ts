/*
 * Connects the first dashboard tab to the account list and turns its buttons into events for the
 * active flow. Which content shows is up to the template; the class only has to cope with the
 * accounts view being there or not. A refresh goes through that view if it exists and straight to
 * the facade if it doesn't.
 */
import { ChangeDetectionStrategy, Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateNewAccount } from '#features/accounts/new-account/new-account.flow-names';
import {
  privateTundraActivateAccount,
  privateTundraActivateBeneficiaries,
  privateTundraActivateVirtualCard,
} from '#features/merged-bank/merged-bank.flow-names';
import { AccountsFacade } from '#shared/accounts/accounts.facade';

import { MergedBankMove } from '../../merged-bank/merged-bank-move';
import { TundraCardComponent } from '../../merged-bank/tundra-card.component';
import { TundraDashboardComponent } from '../../merged-bank/tundra-dashboard.component';
import { EmptyAccountsComponent } from '../empty-accounts.component';
import type { TabView } from '../tab';
import { TabPlusComponent } from '../tab-plus.component';
import { AccountsTabViewComponent } from './accounts-tab-view.component';

/** The first tab: the customer's accounts or, for a customer of the merged bank, the next step of the move. */
@Component({
  selector: 'app-home-tab',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountsTabViewComponent,
    EmptyAccountsComponent,
    TabPlusComponent,
    TranslatePipe,
    TundraCardComponent,
    TundraDashboardComponent,
  ],
  templateUrl: './home-tab.component.html',
  styleUrl: '../tab.scss',
})
export class HomeTabComponent implements TabView {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);
  /**
   * Undefined while the template doesn't render the accounts view, hence the optional query.
   */
  private readonly accounts = viewChild(AccountsTabViewComponent);
  protected readonly move = inject(MergedBankMove);

  /**
   * The view's own reload is preferred because it also retries the gold account's transactions.
   * Without the view, just the account list is loaded again.
   */
  refresh(): void {
    const accounts = this.accounts();
    if (accounts) accounts.reload();
    else this.accountsFacade.reloadAccounts();
  }

  /**
   * Like the other handlers below, this sends a flow name alone, since no account has to be
   * selected first.
   */
  protected openNewAccount(): void {
    this.activeFlow.sendEvent({ name: privateNewAccount.flowName });
  }
  protected toActivateTundraAccount(): void {
    this.activeFlow.sendEvent({ name: privateTundraActivateAccount.flowName });
  }
  protected toActivateTundraCard(): void {
    this.activeFlow.sendEvent({ name: privateTundraActivateVirtualCard.flowName });
  }
  protected toActivateTundraBeneficiaries(): void {
    this.activeFlow.sendEvent({ name: privateTundraActivateBeneficiaries.flowName });
  }
}
