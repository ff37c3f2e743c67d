/*
 * Brings together fields that open a sheet, and a dashboard of accounts. Two account sheets and
 * the dashboard share one array of made-up accounts, while each sheet has its own model. A third
 * sheet picks a region, whose name is worked out from its code in the current language, both for
 * display and for search.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';

import { Account } from '#api/records/accounts/account';
import { QuiAutocompleteFieldModel, QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { AccountListHubComponent } from '#shared/accounts/account-list-hub.component';
import { AccountsDashboardComponent } from '#shared/accounts/accounts-dashboard.component';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';

/**
 * Splitting on the space gives two-letter region codes, so the string needs exactly one space
 * between codes and none at the ends. An extra space would add an empty entry, which is not a
 * valid region code.
 */
const REGIONS = 'SA AE BH EG JO KW LB MA OM QA TN YE DE ES FR GB IT PT TR US'.split(' ');

@Component({
  selector: 'app-shared-fields-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AccountListHubComponent, AccountsDashboardComponent, SelectorHubModule, TranslatePipe],
  template: `
    <app-account-list-hub [data]="accounts" [hubTitle]="'playground.shared.accounts' | translate" [model]="chosen" />
    <app-account-list-hub
      [data]="accounts"
      [hubTitle]="'playground.shared.accounts' | translate"
      [model]="open"
      [showCardImage]="false"
      [showRadio]="false"
    />
    <app-selector-hub
      [hubTitle]="'playground.shared.selector' | translate"
      [model]="country"
      [virtualScrollConfig]="{ itemSizeInPx: 48 }"
    />
    <app-accounts-dashboard [accounts]="accounts" />
  `,
})
export class SharedFieldsExampleComponent {
  private readonly translate = inject(TranslateService);

  protected readonly accounts = [
    new Account({
      id: 1,
      nickName: this.translate.instant('playground.shared.account'),
      number: '101000000012344012',
      formatedIban: 'SA44 2010 1000 0000 1234 4012',
      balance: { value: 84250.75, display: '84,250.75', currency: 'SAR' },
    }),
    new Account({
      id: 2,
      nickName: this.translate.instant('playground.shared.savings'),
      number: '101000000012347733',
      formatedIban: 'SA17 2010 1000 0000 1234 7733',
      balance: { value: 12000, display: '12,000.00', currency: 'SAR' },
    }),
  ];
  /**
   * The initial choice is the first object of the array itself, so this line has to come after the
   * accounts.
   */
  protected readonly chosen = this.field(this.accounts[0]);
  protected readonly open = this.field();

  protected readonly country = new QuiAutocompleteFieldModel({
    data: REGIONS.map((value) => ({ value })),
    label: this.translate.stream('playground.shared.selector'),
    // Looks for the text anywhere in the translated name, not in the code. In English, "Arab"
    // keeps both SA (Saudi Arabia) and AE (United Arab Emirates). An empty text keeps all regions,
    // since every string includes it.
    searchBy: (regions, text) => regions.filter((region) => this.nameOf(region).includes(text)),
    textGetter: (region) => this.nameOf(region),
  });

  /**
   * Reads the language on each call, so a later call after a language change gives the new name.
   * With "en", DE becomes "Germany". Without a current language it uses English, and if no name
   * comes back it returns the code itself.
   */
  private nameOf({ value }: { value: string }): string {
    const language = this.translate.getCurrentLang() ?? 'en';
    return new Intl.DisplayNames(language, { type: 'region' }).of(value) ?? value;
  }

  private field(defaultValue?: Account): QuiDropdownFieldModel<Account, Account> {
    return new QuiDropdownFieldModel<Account, Account>({
      defaultValue,
      label: this.translate.stream('playground.boxed.from'),
      emptyText: this.translate.stream('playground.shared.choose-account'),
    });
  }
}
