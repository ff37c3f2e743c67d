/*
 * Shows the gold account's details in a sheet, with sharing as a PDF and renaming. The parent
 * passes the details in and calls open(), which also loads the linked account if there is one. The
 * selected and the linked account come from the gold facade, so the rows combine two sources.
 * Renaming goes through the accounts facade and the name sheet, and the new name is then written
 * back to the gold facade.
 */
import { ChangeDetectionStrategy, Component, computed, inject, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { Account, AccountTypeEnums } from '#api/records/accounts/account';
import type { AccountDetail } from '#api/records/accounts/account-details';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';
import { AccountNameSheetComponent } from '#shared/accounts/account-name-sheet.component';
import { accountRow } from '#shared/accounts/account-row';
import { AccountsFacade } from '#shared/accounts/accounts.facade';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { DOCUMENT_FOLDER } from '#shared/files/file-sharing';
import { sharedFile } from '#shared/files/shared-file';
import { LoadingComponent } from '#shared/page/loading.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { SheetBarComponent } from '#shared/transactions/sheet-bar.component';
import { accountNumber } from '#shared/wording/account-number';

import { GoldAccountFacade } from '../../gold-account.facade';

/** The gold account's name and number, and the account that it is linked to. */
@Component({
  selector: 'app-account-gold-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AccountNameSheetComponent,
    DetailRowsComponent,
    GenericHubContainerComponent,
    LoadingComponent,
    QuiIconsModule,
    SheetBarComponent,
    TranslatePipe,
  ],
  template: `
    <app-generic-hub-container top="44px">
      @if (sheet().isOpen()) {
        <app-sheet-bar
          heading="private.goldAccount.goldAccountDetails.title"
          shareTest="share"
          [isSharing]="pdf.isSharing()"
          (share)="pdf.share()"
          (done)="sheet().closeHub()"
        >
          <qui-icon
            icon="pencil"
            data-test="gold-rename"
            [label]="'private.goldAccount.goldAccountDetails.rename' | translate"
            (click)="rename()"
          />
        </app-sheet-bar>
        <app-detail-rows plain [rows]="rows()" />
        @if (gold.linkedAccount) {
          <h3>{{ 'private.goldAccount.goldAccountDetails.accountDetails' | translate }}</h3>
          <app-loading [load]="linked"><app-detail-rows plain [rows]="linkedRows()" /></app-loading>
        }
      }
    </app-generic-hub-container>
    <app-account-name-sheet (renamed)="showName($event)" />
  `,
  styles: 'h3 { margin-block-start: var(--space-4); font-size: var(--text-m); }',
})
export class AccountGoldDetailsComponent {
  private readonly accountsFacade = inject(AccountsFacade);
  private readonly nameSheet = viewChild.required(AccountNameSheetComponent);
  protected readonly gold = inject(GoldAccountFacade);
  protected readonly sheet = viewChild.required(GenericHubContainerComponent);

  /**
   * May still be undefined while the parent is loading; the rows then lack their values.
   */
  readonly details = input<AccountDetail>();

  /**
   * Lazy, because a gold account may have no linked account; open() starts the load with retry()
   * once it has checked.
   */
  protected readonly linked = pageLoad(() => this.accountsFacade.getAccountDetails(this.gold.linkedAccount?.id), {
    isLazy: true,
  });
  protected readonly pdf = sharedFile(
    () => this.accountsFacade.getAccountPdf(this.details()?.id as number),
    'gold-account-details.pdf',
    { folder: DOCUMENT_FOLDER },
  );

  protected readonly rows = computed((): DetailRow[] => {
    // The empty object stands in for missing details, so that the destructuring can't throw.
    const { balance, number, type } = this.details() ?? {};
    const { linkedAccount, selectedGoldAccount } = this.gold;
    // The usual category is shown under a translated title, through valueKey. For another category
    // valueKey is null and the bank's own category remains as the value.
    const isUsualType = type?.category === AccountTypeEnums.Category.GOLD_ACCOUNT;
    return [
      { label: 'private.goldAccount.goldAccountDetails.pendingBalance', value: balance },
      { label: 'private.goldAccount.goldAccountDetails.accountName', value: selectedGoldAccount?.nickName },
      { label: 'private.goldAccount.goldAccountDetails.accountNo', value: accountNumber(number) },
      {
        label: 'private.goldAccount.goldAccountDetails.accountType',
        value: type?.category,
        valueKey: isUsualType ? 'private.goldAccount.dashboard.title' : null,
      },
      accountRow('private.goldAccount.goldAccountDetails.linkedCurrentAccount', linkedAccount),
    ];
  });
  /**
   * Until the linked account has loaded, both values are undefined. The template shows these rows
   * inside the loading component, and leaves the section out without a linked account.
   */
  protected readonly linkedRows = computed((): DetailRow[] => [
    { label: 'private.goldAccount.goldAccountDetails.overdraftLimits', value: this.linked.value()?.overdraftLimits },
    { label: 'private.goldAccount.goldAccountDetails.heldFunds', value: this.linked.value()?.heldFunds },
  ]);

  open(): void {
    // Runs at each opening, so the overdraft limit and held funds are asked for again rather than
    // kept from the last time.
    if (this.gold.linkedAccount) this.linked.retry();
    this.sheet().openHub();
  }

  /** The sheet renames the selected account, and a late list may have selected the primary one. */
  protected rename(): void {
    // Without a selected gold account there is nothing to rename, and the shared selection stays
    // as it was.
    if (!this.gold.selectedGoldAccount) return;
    // The selection must be set before the name sheet opens, or the sheet could rename another
    // account.
    this.accountsFacade.selectedAccount = this.gold.selectedGoldAccount;
    this.accountsFacade.keepSelected();
    this.nameSheet().open();
  }

  protected showName(nickName: string): void {
    // A new Account is built rather than the old one changed, so whoever compares references sees
    // the difference. The spread comes first, so that the new nickName replaces the old one.
    this.gold.selectedGoldAccount = new Account({ ...this.gold.selectedGoldAccount, nickName });
    // The accounts facade has its own accounts, which the copy above doesn't touch.
    this.accountsFacade.getAccounts();
  }
}
