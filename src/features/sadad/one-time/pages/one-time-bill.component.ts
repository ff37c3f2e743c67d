/*
 * Fetches the bill for the biller and number held in the facade, shows it as one row and lets the
 * customer go on only if something is due. When the facade says the biller is the Ministry of
 * Justice, the customer also enters how much to pay, and the limits of that field come from the
 * bill once it has loaded. Going on sends Next, which the flow answers with the review page.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { BillDetail } from '#api/records/sadad/bills';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { atMost } from '#shared/payments/amount-limits';
import { PayableRowComponent } from '#shared/payments/payable-row.component';
import { Wording } from '#shared/wording/wording';

import { billRow } from '../../bill-row';
import { SadadOneTimePaymentFacade } from '../one-time.facade';

class SadadOneTimeBillPageFormModel extends QuiFormModel {
  readonly amount = new QuiNumberFieldModel({
    id: 'amount',
    label: translated('private.sadadOneTimePayment.billPage.enterAmount.label'),
    placeholder: translated('private.sadadOneTimePayment.billPage.enterAmount.placeHolder'),
    currency: translated('common.units.riyal'),
    decimals: 2,
  });

  constructor() {
    super();
    // Called here because a subclass's fields are assigned only after super() returns; the base
    // constructor could not see the amount field yet.
    this.init();
  }

  /**
   * Replaces the validators once the due amount is known. With 250 due, 300 is refused by atMost
   * and 0.50 by minNumber(1).
   */
  limitTo({ amountBill }: BillDetail): void {
    this.amount.setValidators([
      QuiValidators.required,
      atMost(amountBill, 'private.sadadOneTimePayment.billPage.error.amount'),
      QuiValidators.minNumber(1),
    ]);
  }
}

/** The bill as its biller has it now. */
@Component({
  selector: 'app-sadad-one-time-bill-page',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, PayableRowComponent, QuiNumberFieldModule, TranslatePipe],
  template: `
    <app-page
      canCancel
      heading="private.sadadOneTimePayment.billPage.title"
      lead="private.sadadOneTimePayment.billPage.desc"
      failedText="private.sadadOneTimePayment.billPage.failed"
      nextText="common.buttons.next"
      [load]="bill"
      [form]="form"
      [canGoOn]="isDue()"
      (next)="goToReviewPage()"
    >
      @if (row(); as row) {
        <app-payable-row [item]="row" />
        @if (!isDue()) {
          <p role="status">{{ 'private.sadadOneTimePayment.billPage.nothingDue' | translate }}</p>
        } @else if (form) {
          <qui-number-field thousandSeparator [model]="form.amount" />
        }
      }
    </app-page>
  `,
})
export class SadadOneTimeBillPageComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(SadadOneTimePaymentFacade);
  private readonly wording = inject(Wording);

  /**
   * Decided once, while the page is built. For other billers there is no form, so the template
   * shows no field and limitTo is skipped.
   */
  protected readonly form = this.facade.isMinistryOfJustice
    ? new SadadOneTimeBillPageFormModel().keepIn(this.facade.amountDraft)
    : undefined;
  /**
   * The tap runs before the page receives the bill, so the limits are already set when the field
   * appears.
   */
  protected readonly bill = pageLoad(() => this.facade.getBillDetails().pipe(tap((bill) => this.form?.limitTo(bill))));
  /**
   * A bill not yet loaded, a missing amount and a missing value all count as 0, so Next stays
   * closed until a positive amount arrives.
   */
  protected readonly isDue = computed(() => (this.bill.value()?.amountBill?.value ?? 0) > 0);
  /**
   * Undefined until the bill is there, which keeps the template empty. The name and number from
   * the draft are spread last and so replace those of the bill; likewise, amountBill replaces
   * whatever amount billRow gives.
   */
  protected readonly row = computed(() => {
    const bill = this.bill.value();
    const { biller, subscriberNo } = this.facade.draft;
    const named = { billerDescription: biller?.description, subscription: subscriberNo };
    return bill && { ...billRow(new BillDetail({ ...bill, ...named }), this.wording), amount: bill.amountBill };
  });

  protected goToReviewPage(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
