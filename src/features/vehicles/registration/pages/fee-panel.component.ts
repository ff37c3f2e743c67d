/*
 * Shows fee rows with the paying account beneath them, for the renewal and payment pages. Both
 * values come from the parent page, and the panel loads nothing itself.
 */
import { ChangeDetectionStrategy, Component, computed, input } from '@angular/core';

import { PayingAccount } from '#shared/accounts/paying-account';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';

import { feeRows, type RegistrationFees } from '../registration-fees';

/** What the registration costs, and the account that pays. */
@Component({
  selector: 'app-registration-fee-panel',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PayingAccountComponent, ReviewFactsComponent],
  template: `
    <app-review-facts [rows]="rows()">
      <app-paying-account label="private.carRegistration.payment.from" [model]="payer()" [amount]="fees()?.total" />
    </app-review-facts>
  `,
  styles: ':host { display: contents; }',
})
export class FeePanelComponent {
  /**
   * Must be bound, but may be undefined, as it is until the parent's fees have arrived.
   */
  readonly fees = input.required<RegistrationFees | undefined>();
  readonly payer = input.required<PayingAccount>();

  /**
   * Worked out again whenever the parent passes other fees.
   */
  protected readonly rows = computed(() => feeRows(this.fees()));
}
