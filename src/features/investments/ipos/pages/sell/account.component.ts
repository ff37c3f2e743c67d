/*
 * Shows the value of the sale and lets the customer pick the account for it. The choice is written
 * to the account model in the sell facade, where the review page reads it. Next stays blocked
 * while that model has no account.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { IpoSellFacade, sellTotalValue } from '../../ipo-sell.facade';
import { goOn } from '../go-on';

/** What the sale brings, and the customer's account. */
@Component({
  selector: 'app-account-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, PayingAccountComponent],
  template: `
    <app-page
      canCancel
      heading="private.ipoSell.accountDetails.title"
      [lead]="facade.ipoDetails?.symbolDescription"
      nextText="common.buttons.next"
      [load]="accounts"
      [canGoOn]="!!facade.account.account()"
      (next)="next()"
    >
      <app-detail-rows [rows]="rows" />
      <app-paying-account
        label="private.ipoSell.accountDetails.fromAccountLabel"
        [placeholder]="'private.ipoSell.accountDetails.fromAccountPlaceholder'"
        [model]="facade.account"
      />
    </app-page>
  `,
})
export class AccountDetailsViewComponent {
  protected readonly facade = inject(IpoSellFacade);

  protected readonly next = goOn();
  /**
   * Fills the facade's account model, the same one the picker in the template is bound to.
   */
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
  /**
   * The total comes from the function the review page uses too, so both show the same figure. It
   * is worked out once, from the holding chosen before this page opened.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.ipoSell.accountDetails.totalSalePrice', value: sellTotalValue(this.facade.ipoDetails) },
  ];
}
