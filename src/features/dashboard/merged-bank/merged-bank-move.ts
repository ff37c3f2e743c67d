import { computed, effect, inject, Injectable, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';

import { activateAccountOptions, mergedBankOptions } from '#features/merged-bank/merged-bank.options';
import { MergedBankProgressFacade } from '#features/merged-bank/merged-bank-progress.facade';
import { isCurrent } from '#shared/accounts/account-kinds';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { MenuOptionIds } from '#shared/menu/menu-option-ids';
import { MenuOptionsFacade } from '#shared/menu/menu-options.facade';

import { hasOpenStandingOrders, isOnboarding, mergedBankStep } from './merged-bank-step';

/** Where a customer of the merged bank stands, and what the dashboard shows because of it. */
@Injectable()
export class MergedBankMove {
  private readonly progressFacade = inject(MergedBankProgressFacade);
  private readonly menuOptions = inject(MenuOptionsFacade);

  private readonly accounts = toSignal(inject(AccountsFacade).getAccountsFound$());
  private readonly pepStatus = toSignal(this.progressFacade.checkPepStatusResponse.current$);
  private readonly stages = computed(() =>
    this.menuOptions.getAvailableFeatures(mergedBankOptions).map(({ id }) => id),
  );

  /** What the bank has noted down; nobody waits for it. */
  readonly record = toSignal(this.progressFacade.oaoTundraStepRestResponse.valueNotNull$);
  /** Undefined while the accounts are on their way. */
  readonly hasAccounts = computed(() => this.accounts() && (this.accounts()?.length ?? 0) > 0);
  /** Whether the bank offers the customer a first account here. */
  readonly canActivateAccount = computed(
    () => this.menuOptions.getAvailableFeatures(activateAccountOptions).length > 0,
  );
  readonly canActivateStandingOrders = computed(() =>
    this.stages().includes(MenuOptionIds.Dashboard.Tundra.ActivateStandingOrder),
  );

  /** Whether somebody who has accounts at both banks must begin the move before seeing ours. */
  readonly tundraStepsMandatory = computed(() =>
    this.stages().includes(MenuOptionIds.Dashboard.Tundra.CommonCustomerMandatory),
  );

  readonly step = computed(() =>
    mergedBankStep({
      record: this.record(),
      hasAccounts: this.hasAccounts(),
      pepStatus: this.pepStatus(),
      stages: this.stages(),
      canActivateAccount: this.canActivateAccount(),
    }),
  );
  readonly progress = computed(() => {
    if (!this.record()?.tundraCustomer || !this.hasAccounts()) return undefined;
    return this.step() || this.hasOpenStandingOrders() ? 'underWay' : 'finished';
  });
  /** Everything is here, and the bank has not closed the move yet. */
  readonly isComplete = computed(() => isOnboarding(this.record()) && this.progress() === 'finished');

  /** What stands in the place of the accounts. */
  readonly body = computed((): 'accounts' | 'empty' | 'welcome' => {
    const isEmpty = this.hasAccounts() === false;
    if (!isOnboarding(this.record())) return isEmpty ? 'empty' : 'accounts';
    if (!isEmpty && this.record()?.accountsDone) return 'accounts';
    if (!this.tundraStepsMandatory() && this.accounts()?.some(isCurrent)) return 'accounts';
    return this.needsFirstAccount() ? 'empty' : 'welcome';
  });
  /** Until a customer of the merged bank has an account here, no tab has anything else to offer. */
  readonly needsFirstAccount = computed(() => this.step() === 'accounts' && !this.hasAccounts());

  private readonly hasOpenStandingOrders = computed(() => {
    const done = this.record()?.accountsStandingDone;
    const accounts = this.accounts()?.filter(isCurrent) ?? [];
    return this.canActivateStandingOrders() && accounts.some((account) => hasOpenStandingOrders(account, done));
  });

  constructor() {
    effect(() => {
      if (this.record()?.tundraCustomer) untracked(() => this.progressFacade.getCheckPepStatus());
    });
  }
}
