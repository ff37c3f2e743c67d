/*
 * Shows one list of two made-up accounts in two account sheets that differ in their model and
 * options. The first model starts with an account chosen, the second starts with none and hides
 * the card image and the radio. Both sheets read the same account array, but each has its own
 * field model.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { Account } from '#api/records/shared';
import { QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { AccountListHubComponent } from '#shared/accounts/account-list-hub.component';

@Component({
  selector: 'app-shared-accounts-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountListHubComponent, TranslatePipe],
  template: `
    <app-account-list-hub [data]="accounts" [hubTitle]="'playground.shared.accounts' | translate" [model]="chosen" />
    <app-account-list-hub
      [data]="accounts"
      [hubTitle]="'playground.shared.accounts' | translate"
      [model]="open"
      [showCardImage]="false"
      [showRadio]="false"
    />
  `,
})
export class SharedAccountsExampleComponent {
  /**
   * Must stay above the fields below: initialisers run from top to bottom, and both the accounts
   * and the field models read it.
   */
  private readonly translate = inject(TranslateService);

  protected readonly accounts = [
    new Account({
      id: 1,
      nickName: this.translate.instant('playground.shared.account'),
      number: '101000000012344012',
      balance: { value: 84250.75, display: '84,250.75', currency: 'SAR' },
    }),
    new Account({
      id: 2,
      nickName: this.translate.instant('playground.shared.savings'),
      number: '101000000012347733',
      balance: { value: 12000, display: '12,000.00', currency: 'SAR' },
    }),
  ];
  /**
   * Passes the very object from the list, not a copy with the same values.
   */
  protected readonly chosen = this.field(this.accounts[0]);
  protected readonly open = this.field();

  /**
   * Label and empty text are streams, so they can follow a change of language, unlike the
   * nicknames above, which are read once.
   */
  private field(defaultValue?: Account): QuiDropdownFieldModel<Account, Account> {
    return new QuiDropdownFieldModel<Account, Account>({
      defaultValue,
      label: this.translate.stream('playground.boxed.from'),
      emptyText: this.translate.stream('playground.shared.choose-account'),
    });
  }
}
