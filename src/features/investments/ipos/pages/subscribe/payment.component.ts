/*
 * Shows the rows of the subscription and lets the customer pick the account that pays for it. The
 * account picker writes to the payer model held by the facade, and the page lets the customer go
 * on once that model has an account. Because the choice lives in the facade, the review page can
 * read it afterwards.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { subscriptionRows } from '../../ipo-rows';
import { IpoSubscribeFacade } from '../../ipo-subscribe.facade';
import { goOn } from '../go-on';

/** What the subscription costs, and which account pays. */
@Component({
  selector: 'app-payment-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, PageComponent, PayingAccountComponent],
  template: `
    <app-page
      canCancel
      heading="private.ipoSubscribe.paymentDetails.title"
      lead="private.ipoSubscribe.paymentDetails.subTitle"
      nextText="common.buttons.next"
      [load]="accounts"
      [canGoOn]="!!facade.payer.account()"
      (next)="next()"
    >
      <app-detail-rows [rows]="rows" />
      <app-paying-account
        label="private.ipoSubscribe.paymentDetails.fromAccountLabel"
        [placeholder]="'private.ipoSubscribe.paymentDetails.fromAccountPlaceholder'"
        [model]="facade.payer"
        [amount]="total"
      />
    </app-page>
  `,
})
export class PaymentDetailsViewComponent {
  protected readonly facade = inject(IpoSubscribeFacade);

  protected readonly next = goOn();
  /**
   * Loads the accounts when the page asks for them, through its load input.
   */
  protected readonly accounts = pageLoad(() => this.facade.loadAccounts());
  protected readonly rows = subscriptionRows(this.facade);
  /**
   * Read once at construction, like the rows above. The picker receives it as the amount to be
   * paid.
   */
  protected readonly total = this.facade.ipoTotalShare;
}
