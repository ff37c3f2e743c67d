/*
 * Lists accounts as buttons with balance, nickname and IBAN. A tap stores the account in
 * AccountsFacade and sends Next to the active flow, so the choice travels through the facade and
 * not through an output. Nothing is requested here.
 */
import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { AmountComponent } from '../money/amount.component';
import { AccountsFacade } from './accounts.facade';

/** A bare list of the accounts that are known already. A tap selects one and lets the flow go on. */
@Component({
  selector: 'app-accounts-dashboard',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AmountComponent, QuiIconsModule, TranslatePipe],
  template: `
    <div class="bar">
      {{ 'components.accountsDashboard.edit' | translate }}
      <qui-icon icon="wallet" />
    </div>
    @for (account of accounts(); track account.id) {
      <button type="button" class="account" (click)="select(account)">
        <span class="facts">
          <app-amount class="balance" [amount]="account.balance" [isHidden]="account.hideBalance" />
          <span>{{ account.nickName }}</span>
          <bdi class="iban" dir="ltr">{{ account.formatedIban }}</bdi>
        </span>
        <qui-icon icon="ellipsis" />
      </button>
    }
  `,
  styleUrl: './accounts-dashboard.component.scss',
})
export class AccountsDashboardComponent {
  /**
   * Has to stand before accounts, whose default reads it while the fields are being set up. That
   * default is taken once: a list that comes later doesn't change it.
   */
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly activeFlow = inject(ActiveFlow);

  /** In place of the customer's own. */
  readonly accounts = input<readonly Account[]>(this.accountsFacade.accountsFound ?? []);

  protected select(account: Account): void {
    // Set before Next is sent, so that whatever the flow does next finds the new account selected.
    this.accountsFacade.selectedAccount = account;
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
