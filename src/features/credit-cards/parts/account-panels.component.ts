import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PayingAccount } from '#shared/accounts/paying-account';
import { AmountComponent } from '#shared/money/amount.component';
import { ChoicePanelComponent } from '#shared/pickers/choice-panel.component';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

/** The accounts on offer, each on a panel of its own. */
@Component({
  selector: 'app-account-panels',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountNumberPipe, AmountComponent, ChoicePanelComponent, MissingContentComponent, TranslatePipe],
  template: `
    @for (account of model().accounts(); track account.id) {
      <app-choice-panel
        group="account"
        [attr.data-test]="'account-' + account.id"
        [heading]="account.nickName || 'private.cashAdvance.selectAccount.currentAcc'"
        [isChosen]="account === model().account()"
        (chosen)="model().choose(account)"
      >
        <p>
          <bdi dir="ltr">{{ account.number | accountNumber }}</bdi><br />
          {{ 'private.cashAdvance.selectAccount.balance' | translate }} <app-amount [amount]="account.balance" />
        </p>
      </app-choice-panel>
    } @empty {
      <app-missing-content icon="wallet" heading="private.creditCards.noAccount" />
    }
  `,
  styleUrl: './panels.scss',
})
export class AccountPanelsComponent {
  readonly model = input.required<PayingAccount>();
}
