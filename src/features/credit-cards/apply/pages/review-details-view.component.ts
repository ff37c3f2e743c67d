/*
 * Sums up the application for a last look and submits it once the customer agrees to the terms.
 * The rows are computed once from the draft and the approved limit, so the pages that fill the
 * draft must come before this one. Next runs the apply action, which has the facade create the
 * application and sends the Next event when that succeeds.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FlowEvents } from '#core/flows/flow-events';
import { accountRow } from '#shared/accounts/account-row';
import { CardDelivery, deliveryRow } from '#shared/cards/order/card-order';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { ApplyCreditCardFacade } from '../apply-credit-card.facade';
import { limitRow } from '../limit-row';
import { repaymentTitle } from '../repayment-title';

@Component({
  selector: 'app-apply-credit-card-review-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, PageComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.applyCreditCard.reviewDetails.mainTitle"
      lead="private.applyCreditCard.reviewDetails.subTitle"
      nextText="private.applyCreditCard.reviewDetails.apply"
      [form]="form"
      (next)="apply.run()"
    >
      <app-detail-rows [rows]="rows" />
      <app-accept-terms
        aboveAction
        data-test="terms-box"
        [model]="form.termsAndConditions"
        [text]="'private.activateAccount.taxResidencyView.acceptTandC' | translate"
        [linkText]="'private.activateAccount.taxResidencyView.learnMore' | translate"
      />
    </app-page>
  `,
})
export class ApplyCreditCardReviewDetailsViewComponent {
  private readonly facade = inject(ApplyCreditCardFacade);
  protected readonly draft = this.facade.draft;

  /**
   * Separate from the draft, so the terms have to be accepted anew each time this page is
   * constructed.
   */
  protected readonly form = new TermsAcceptanceFormModel();
  /**
   * The signals are called here, outside the template, so the rows are a snapshot and don't follow
   * later changes. The last row covers three cases: a posted card passes Courier and the address
   * to deliveryRow, a kiosk card passes undefined and gets the kiosk text as its valueKey, and a
   * virtual card has neither. That valueKey stands after the spread because it must win over one
   * that deliveryRow may bring.
   */
  protected readonly rows: DetailRow[] = [
    { label: 'private.applyCreditCard.reviewDetails.cardHolder', value: this.draft.selectedCardFormatName()?.value },
    limitRow('private.applyCreditCard.reviewDetails.cardLimit', this.facade.approvedLimit),
    { label: 'private.applyCreditCard.reviewDetails.insurance', value: this.draft.selectedSheltra()?.description },
    {
      label: 'private.applyCreditCard.reviewDetails.paymentMethod',
      valueKey: repaymentTitle(this.draft.selectedPaymentMethod()),
    },
    accountRow('private.applyCreditCard.reviewDetails.fromAccount', this.draft.payer.account()),
    {
      ...deliveryRow(
        'private.applyCreditCard.reviewDetails.delivery',
        this.draft.isPlastic && !this.draft.isForKiosk ? CardDelivery.Courier : undefined,
        this.draft.address,
      ),
      valueKey: this.draft.isForKiosk ? 'private.applyCreditCard.reviewDetails.deliverToKiosk' : null,
    },
  ];
  /**
   * The request sits in a function, so that run() can start it, rather than the construction of
   * the page.
   */
  protected readonly apply = pageAction(() => this.facade.newCreditCardTransaction(), { next: FlowEvents.Next });
}
