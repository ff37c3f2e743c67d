/*
 * Sums up a renewal with its price, payer and car, takes the acceptance of the terms and sends the
 * payment. Fees and order come anew from the checkout, while the payer was chosen on the renewal's
 * first page and is just shown here. The rows follow the loaded values, so they fill in as the
 * answers arrive.
 */
import { ChangeDetectionStrategy, Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { PageComponent } from '#shared/page/page.component';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { payerRow } from '../../parts/payer-load';
import { TermsBoxComponent } from '../../parts/terms-box.component';
import { feeRows } from '../registration-fees';
import { registrationCheckout } from './checkout';

/**
 * Wording for a renewal, given to feeRows as its second argument; the fee panel leaves that
 * argument out.
 */
const LABELS = {
  fee: 'private.carRegistration.review.renewalRegistrationFee',
  vat: 'private.carRegistration.review.renewalRegistrationFeeVAT',
  deliveryVat: 'private.carRegistration.review.vatDelivery',
};

/** The whole renewal once more, and the button that pays. */
@Component({
  selector: 'app-car-registration-review-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [DetailRowsComponent, MoneyPipe, PageComponent, ReviewFactsComponent, TermsBoxComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.carRegistration.review.title"
      lead="private.carRegistration.review.subtitle"
      [failedText]="checkout.fees.failed() ? 'private.vehicles.feeFailed' : undefined"
      [nextText]="'components.payments.pay' | translate: { amount: checkout.fees.value()?.total | money }"
      [load]="[checkout.fees, checkout.order]"
      [form]="form"
      [canGoOn]="checkout.canPay()"
      (next)="checkout.pay.run()"
    >
      <app-review-facts [rows]="price()" />
      <app-detail-rows [rows]="car()" />
      <app-vehicle-terms
        aboveAction
        text="private.carRegistration.payment.accept_terms_and_conditions"
        linkText="private.carRegistration.payment.learn_more"
        [model]="form.termsAndConditions"
      />
    </app-page>
  `,
})
export class CarRegistrationReviewViewComponent {
  /**
   * The same checkout as on the payment page, so a change to it affects renewals and replacements
   * alike.
   */
  protected readonly checkout = registrationCheckout();
  /**
   * Handed to the page as a whole, while the terms box gets its single field. This differs from
   * the payment page, which passes no form.
   */
  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly car = computed((): DetailRow[] => {
    // Taken from the order rather than from the main page's details, so the customer sees the
    // vehicle whose plate number goes into the request. Undefined until the order has loaded,
    // which leaves the values empty but keeps the rows.
    const vehicle = this.checkout.order.value()?.vehicle;
    return [
      {
        id: 'registration',
        label: 'private.carRegistration.main.car_registration_no.label',
        value: vehicle?.istemaraNumber,
      },
      { label: 'private.carRegistration.main.brand.label', value: vehicle?.carBrand },
      { label: 'private.carRegistration.main.model.label', value: vehicle?.carModel },
      { label: 'private.carRegistration.main.plate.label', value: vehicle?.plateNumber },
    ];
  });
  /**
   * The payer comes last, after however many rows the fees give. Worked out again when the fees
   * change.
   */
  protected readonly price = computed(() => [
    ...feeRows(this.checkout.fees.value(), LABELS),
    payerRow('private.carRegistration.review.paymentMethod', this.checkout.payer),
  ]);
}
