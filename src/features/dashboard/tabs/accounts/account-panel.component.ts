import { ChangeDetectionStrategy, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { Account } from '#api/records/accounts/account';
import { QuiPanelModule } from '#kit/display/panel/panel.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { accountName } from '#shared/accounts/account-row';
import { AmountComponent } from '#shared/money/amount.component';
import { AccountNumberPipe } from '#shared/wording/account-number';

/** One account with its balance. What can be done at once is placed inside. */
@Component({
  selector: 'app-account-panel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountNumberPipe, AmountComponent, QuiIconsModule, QuiPanelModule, TranslatePipe],
  template: `
    <qui-panel class="panel" [class.main]="isMain()" [header]="false">
      <div class="row">
        @if (icon(); as name) {
          <qui-icon class="qui-squared-icon qui-squared-icon--orange" [icon]="name" />
        }
        <button type="button" class="open" [attr.data-test]="'account-' + account().id" (click)="open.emit()">
          <span class="name">{{ account().nickName }}</span>
          <span class="balance" [class.isOutdated]="isOutdated()">
            <app-amount
              class="amount"
              [style.--length]="length()"
              [amount]="account().balance"
              [isHidden]="account().hideBalance"
            />
          </span>
          <bdi class="number" dir="ltr">{{ account().number | accountNumber }}</bdi>
        </button>
        <qui-icon
          class="options"
          icon="ellipsis"
          [label]="'private.dashboard.account_options' | translate: { account: accountName(account()) }"
          [attr.data-test]="'account-options-' + account().id"
          (click)="openOptions.emit()"
        />
      </div>
      <div class="actions"><ng-content /></div>
    </qui-panel>
  `,
  styleUrl: './account-panel.component.scss',
})
export class AccountPanelComponent {
  readonly account = input.required<Account>();
  /** The account that the customer looks for first. */
  readonly isMain = input(false);
  readonly icon = input<string>();
  /** The balance is from before a payment, and a newer one is on its way. */
  readonly isOutdated = input(false);

  readonly open = output();
  readonly openOptions = output();

  protected readonly accountName = accountName;
  /** A very large sum gets smaller figures, so that it stays whole on a narrow phone. */
  protected readonly length = computed(() => this.account().balance?.display?.length ?? 0);
}
