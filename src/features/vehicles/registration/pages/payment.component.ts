/*
 * Shows the fees of a replacement, lets the customer choose the paying account and sends the
 * payment. The checkout brings fees, order and payer together, and the page adds the loading of
 * accounts. Going on depends on canPay, which asks for an account and a vehicle.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { PageComponent } from '#shared/page/page.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { payerLoad } from '../../parts/payer-load';
import { TermsBoxComponent } from '../../parts/terms-box.component';
import { registrationCheckout } from './checkout';
import { FeePanelComponent } from './fee-panel.component';

/** Pays for the replacement of a lost card. Its terms are offered, but need not be ticked. */
@Component({
  selector: 'app-car-registration-payment-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [FeePanelComponent, MoneyPipe, PageComponent, TermsBoxComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.carRegistration.main.title"
      lead="private.carRegistration.payment.subtitle"
      [nextText]="'components.payments.pay' | translate: { amount: checkout.fees.value()?.total | money }"
      [failedText]="checkout.fees.failed() ? 'private.vehicles.feeFailed' : undefined"
      [load]="[checkout.fees, checkout.order, accounts]"
      [canGoOn]="checkout.canPay()"
      (next)="checkout.pay.run()"
    >
      <app-registration-fee-panel [fees]="checkout.fees.value()" [payer]="checkout.payer" />
      <app-vehicle-terms
        aboveAction
        text="private.carRegistration.payment.accept_terms_and_conditions"
        linkText="private.carRegistration.payment.learn_more"
        [model]="terms"
      />
    </app-page>
  `,
})
export class CarRegistrationPaymentViewComponent {
  /**
   * Calls inject inside, so it has to run while the component is being created, as a field
   * initialiser does.
   */
  protected readonly checkout = registrationCheckout();
  /**
   * Uses the checkout's own payer, so the account chosen in the panel is the one that canPay and
   * the request see. It must come after checkout.
   */
  protected readonly accounts = payerLoad(this.checkout.payer);
  /**
   * Not part of canGoOn, so its value does not hold the payment back.
   */
  protected readonly terms = new QuiCheckboxFieldModel({ defaultValue: false });
}
