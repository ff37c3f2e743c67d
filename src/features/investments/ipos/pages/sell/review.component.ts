/*
 * Sums up the sale and sends it once the customer confirms. Holding, total and account are read
 * from the sell facade when the page is created and do not change afterwards. The confirm button
 * runs `confirm`, which calls `performSell` and names Next as the following step.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { accountRow } from '#shared/accounts/account-row';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { quantityText } from '../../../quantity';
import { IpoSellFacade, sellTotalValue } from '../../ipo-sell.facade';

/** The sale once more, and where its money goes. */
@Component({
  selector: 'app-ipo-capital-increase-review-details',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.ipoSell.reviewDetails.title"
      lead="private.ipoSell.reviewDetails.subTitle"
      [nextText]="'private.ipoSell.reviewDetails.confirmButton' | translate: { amount: total | money }"
      nextId="confirm"
      [form]="form"
      (next)="confirm.run()"
    >
      <app-review-facts [rows]="rows" />
      <p>{{ 'private.ipoSell.reviewDetails.notice' | translate }}</p>
      <h2>{{ 'private.ipoSell.reviewDetails.companySectionTitle' | translate }}</h2>
      <app-detail-rows [rows]="companyRows" />
      <app-accept-terms aboveAction [model]="form.termsAndConditions" />
    </app-page>
  `,
})
export class IpoSellReviewDetailsComponent {
  private readonly facade = inject(IpoSellFacade);
  /**
   * The fields below build on this one, so their order matters: holding, then total, then the
   * rows.
   */
  private readonly holding = this.facade.ipoDetails;

  /**
   * Used twice, in the text of the confirm button and in the total row, so the two amounts cannot
   * differ.
   */
  protected readonly total = sellTotalValue(this.holding);
  /**
   * The page gets the whole form, and the acceptance box is bound to its `termsAndConditions`
   * field, so both work on the same answer.
   */
  protected readonly form = new TermsAcceptanceFormModel();
  /**
   * The step after this page hangs on the action and not on the button: the page's `next` event
   * runs the sale and sends no flow event itself.
   */
  protected readonly confirm = pageAction(() => this.facade.performSell(), { next: FlowEvents.Next });
  /**
   * The flags mark what a row means for the review: the company takes the place of the payee, and
   * one row is the total. The account is the one picked on the page before.
   */
  protected readonly rows: DetailRow[] = [
    {
      label: 'private.ipoSell.reviewDetails.companyNameLabel',
      value: this.holding?.symbolDescription,
      isPayee: true,
    },
    { id: 'total', label: 'private.ipoSell.reviewDetails.totalPriceLabel', value: this.total, isTotal: true },
    accountRow('private.ipoSell.reviewDetails.fromAccountLabel', this.facade.account.account()),
  ];
  /**
   * Facts about the holding itself, kept apart from the sale above. The share price is the
   * holding's `currentValue`, not the total divided by the quantity.
   */
  protected readonly companyRows: DetailRow[] = [
    { label: 'private.ipoSell.reviewDetails.portfolioNumberLabel', value: this.holding?.portFolioNumber },
    { label: 'private.ipoSell.reviewDetails.holdingLabel', value: quantityText(this.holding?.quantity) },
    { label: 'private.ipoSell.reviewDetails.sharePriceLabel', value: this.holding?.currentValue },
  ];
}
