/*
 * Lets the customer check the driver, the period and the price, accept the terms and pay. The
 * quote is loaded through the facade and feeds the page's loading state, the amount on the button
 * and the price rows. Pressing the button hands that same quote to the pay action, which runs the
 * transaction. Success sends the flow's Next event, while a refusal leads to the failure step with
 * the error's message.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { FeeFetchRest } from '#api/records/vehicles/driving-authorisations';
import { FlowEvents } from '#core/flows/flow-events';
import { errorBody } from '#core/http/response';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { ReviewFactsComponent } from '#shared/payments/review-facts.component';
import { TermsAcceptanceFormModel } from '#shared/payments/terms-acceptance-form.model';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';
import { MoneyPipe } from '#shared/wording/wording.pipes';

import { DriverWording } from '../../parts/driver-wording';
import { privateAutoLeaseDriver } from '../../vehicles.flow-names';
import { AutoLeaseDriverFacade } from '../driver.facade';
import { DriverGender } from '../driver-draft';
import { priceRows } from './price-rows';

/**
 * Maps the draft's gender codes to translation keys. A missing or unknown code finds nothing, so
 * the gender row gets an undefined valueKey.
 */
const GENDERS: Record<string, string> = {
  [DriverGender.FEMALE]: 'private.autoLeaseDriver.common.gender.female',
  [DriverGender.MALE]: 'private.autoLeaseDriver.common.gender.male',
};

/** The driver, the days and their price, and the button that pays. */
@Component({
  selector: 'app-auto-lease-driver-review-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [AcceptTermsComponent, DetailRowsComponent, MoneyPipe, PageComponent, ReviewFactsComponent, TranslatePipe],
  template: `
    <app-page
      canCancel
      isBinding
      heading="private.autoLeaseDriver.review_details.title"
      [nextText]="'private.autoLeaseDriver.review_details.pay' | translate: { amount: quote.value()?.total | money }"
      failedText="private.vehicles.feeFailed"
      [lead]="subtitle"
      [load]="quote"
      [form]="form"
      (next)="pay.run(quote.value()!)"
    >
      <app-review-facts [rows]="price()" />
      <app-detail-rows [rows]="driver" />
      <app-accept-terms
        aboveAction
        data-test="terms-box"
        [model]="form.termsAndConditions"
        [text]="'private.autoLeaseDriver.review_details.accept_terms' | translate"
        [linkText]="'private.autoLeaseDriver.review_details.learn_more' | translate"
      />
    </app-page>
  `,
})
export class AutoLeaseDriverReviewDetailsViewComponent {
  private readonly facade = inject(AutoLeaseDriverFacade);
  private readonly wording = inject(DriverWording);
  private readonly draft = this.facade.draft;
  /**
   * The same object that the add-driver page passes to its form model, not a copy made here.
   */
  private readonly entries = this.draft.autoLeaseDriverInfo;

  protected readonly form = new TermsAcceptanceFormModel();
  protected readonly quote = pageLoad(() => this.facade.addDriverGetFees());
  /**
   * The quote comes in as an argument, so the transaction runs on the one whose total the button
   * shows. The template asserts that it is present, so this must not run before the quote has
   * loaded.
   */
  protected readonly pay = pageAction((quote: FeeFetchRest) => this.facade.executeTransaction(quote), {
    flow: privateAutoLeaseDriver,
    next: FlowEvents.Next,
    // The failure page reads the message from the flow's data under the key 'error'. If the key
    // changes here alone, that page shows no reason.
    refused: (failure) => ({ name: privateAutoLeaseDriver.steps.failure, data: { error: errorBody(failure).message } }),
  });

  protected readonly subtitle = this.draft.isAddDriver
    ? 'private.autoLeaseDriver.review_details.subtitle_add_driver'
    : 'private.autoLeaseDriver.review_details.subtitle_local_auth_renewal';
  /**
   * A plain array built once when the page is created: later changes to the entries would not
   * show. The initialisers above it, entries and wording, have to come first.
   */
  protected readonly driver: DetailRow[] = [
    { label: 'private.autoLeaseDriver.common.national_id', value: this.entries.driverId },
    { label: 'private.autoLeaseDriver.common.id_expiry_date', value: this.wording.day(this.entries.idExpiryDate) },
    { label: 'private.autoLeaseDriver.common.issue_place', value: this.entries.idIssuePlace },
    { id: 'driver', label: 'private.autoLeaseDriver.common.drivers_name', value: this.entries.driverName },
    {
      id: 'gender',
      label: 'private.autoLeaseDriver.common.gender.label',
      valueKey: GENDERS[this.entries.gender ?? ''],
    },
    {
      label: 'private.autoLeaseDriver.common.license_expiry_date',
      value: this.wording.day(this.entries.licenseExpiryDate),
    },
    { label: 'private.autoLeaseDriver.common.date_of_birth', value: this.wording.day(this.entries.driverDateOfBirth) },
  ];
  /**
   * Recomputed when the quote arrives: the first result has the period and the payer but no VAT or
   * total, and the next one has the amounts too. The draft is a plain object, so a change to it
   * alone would not trigger this.
   */
  protected readonly price = computed(() => priceRows(this.draft, this.quote.value(), this.wording));
}
