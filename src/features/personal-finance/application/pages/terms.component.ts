/*
 * Lets the customer settle the amount and the other terms, and fetches a price for them. lists
 * loads the choices and the eligible amount and fills the form; calculate() runs pricing, whose
 * answer reaches show(). priced keeps terms and pricing together, and result yields the pricing
 * while the form still equals those terms. The figures, the calculate button and the way on hang
 * on result, so an edit after pricing calls for another calculation.
 */
import {
  afterRenderEffect,
  ChangeDetectionStrategy,
  Component,
  computed,
  ElementRef,
  signal,
  viewChild,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { forkJoin, tap } from 'rxjs';

import type { Amount } from '#api/records/common/amount';
import type { PricingDetailsLmp } from '#api/records/personal-finance/applications';
import type { FlowEvent } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { deepEqual } from '#kit/forms/models/deep-equal';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { pricingRows } from '../../parts/figure-rows';
import { type ApplicationEvent, applicationFlows } from '../application-events';
import { pageCounter } from '../inject-application';
import { ApplicationPage } from './application-page';
import { ModalCancelPfComponent } from './modal-cancel.component';
import { PfNewEligibilityFormModel } from './terms-form.model';

/** The final amount and terms. It goes on only with a pricing for exactly what it shows. */
@Component({
  selector: 'app-pf-eligibility',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    ModalCancelPfComponent,
    PageComponent,
    QuiButtonModule,
    QuiDropdownFieldModule,
    QuiNumberFieldModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      [heading]="words.termsTitle"
      [lead]="words.termsLead"
      [barTitle]="counter"
      [nextText]="words.next"
      [load]="lists"
      [form]="form"
      [canGoOn]="!!result()"
      (next)="next()"
    >
      <app-modal-cancel-pf headerAction />
      <app-detail-rows [rows]="[{ label: words.eligibleAmount, value: eligibleAmount(), id: 'eligible' }]" />
      <qui-number-field thousandSeparator data-test="amount" [model]="form.amount" />
      <small>{{ words.amountHelper | translate }}</small>
      <qui-dropdown-field data-test="tenor" [model]="form.tenor" />
      <qui-dropdown-field data-test="commodity" [model]="form.commodityType" />
      <qui-dropdown-field data-test="purpose" [model]="form.loanPurpose" />
      @if (form.hasOtherPurpose) {
        <qui-text-field data-test="purpose-other" [model]="form.purposeOther" />
      }
      <app-detail-rows
        [rows]="[{ label: 'private.personalFinance.eligibility.labels.vendor', value: vendor()?.description }]"
      />
      <qui-dropdown-field data-test="grace-period" [model]="form.gracePeriod" />
      <app-detail-rows #figures aria-live="polite" [rows]="rows()" />
      @if (!result()) {
        <qui-button
          aboveAction
          type="full"
          typeStyle="secondary"
          withLoader
          data-test="calculate"
          [text]="words.calculate | translate"
          (execute)="calculate()"
        />
      }
    </app-page>
  `,
  styleUrl: './hint.scss',
})
export class TermsComponent extends ApplicationPage {
  private readonly figures = viewChild('figures', { read: ElementRef });
  /**
   * Starts from what the application holds, so a customer who comes back with unchanged terms need
   * not calculate again. Set the two as a pair, or result would show a pricing for the wrong
   * terms.
   */
  private readonly priced = signal({ terms: this.application.pricedTerms, pricing: this.application.pricing });

  protected readonly counter = pageCounter('terms');
  protected readonly form = new PfNewEligibilityFormModel().keepIn(this.application.terms);
  protected readonly eligibleAmount = signal<Amount | undefined>(undefined);

  /**
   * forkJoin answers once, when all six requests have completed, and fails if one of them fails.
   * The pricing serves here for its eligible amount and does not enter priced.
   */
  protected readonly lists = pageLoad(() =>
    forkJoin({
      pricing: this.facade.getPricing(),
      commodityTypes: this.finances.loadChoices('commodityTypes'),
      purposes: this.finances.loadChoices('purposes'),
      gracePeriods: this.finances.loadChoices('gracePeriods'),
      tenors: this.finances.loadChoices('tenors'),
      vendors: this.finances.loadChoices('vendors'),
    }).pipe(
      tap(({ pricing: { eligibleAmount }, ...lists }) => {
        this.showEligible(eligibleAmount);
        this.form.offer(lists, this.application.calculatorData, eligibleAmount?.value);
      }),
    ),
  );

  /** The first commodity has its own vendor, all others share the second. */
  protected readonly vendor = computed(() => {
    const vendors = this.lists.value()?.vendors ?? [];
    const position = this.form.commodityType.value === '1' ? 0 : 1;
    // A top-up takes the vendor by its place in the list, a new finance by its key: commodity '1'
    // gives position 0 and so '100001', another commodity '100002'. The result is undefined until
    // the vendors have loaded, or if the list lacks the wanted one.
    return this.facade.isTopUp ? vendors[position] : vendors.find(({ key }) => key === ['100001', '100002'][position]);
  });

  /**
   * A pricing for 50000 is no result once the amount reads 45000, even though priced still holds
   * it.
   */
  protected readonly result = computed(() =>
    deepEqual(this.priced().terms, this.form.getValues()) ? this.priced().pricing : undefined,
  );
  protected readonly rows = computed(() => {
    const pricing = this.result();
    return pricing ? pricingRows(this.words, pricing) : [];
  });

  private readonly pricing = pageAction(
    () => {
      // Emptied before the request, so that old figures neither stand beside a new calculation nor
      // outlive a failed one.
      this.priced.set({ terms: undefined, pricing: undefined });
      // Without a vendor a top-up falls back to '1', while a new finance passes undefined.
      return this.facade.doPostLoansCalculateEligibility(
        this.form.getValues(),
        this.vendor()?.key ?? (this.facade.isTopUp ? '1' : undefined),
      );
    },
    { flow: applicationFlows, next: (pricing) => this.show(pricing) },
  );

  constructor() {
    super();
    // Waits for rendering, because the figures must be in the page before they can be scrolled to.
    // This also happens when the page opens with a pricing that still matches.
    afterRenderEffect(() => this.result() && this.figures()?.nativeElement.scrollIntoView({ block: 'center' }));
  }

  protected calculate(): void {
    // Errors are shown first; an invalid form then stops here without a request.
    this.form.showErrorsInView();
    if (this.form.getValid()) this.pricing.run();
  }

  protected next(): void {
    this.attribution.track(this.tokens.termsAccepted);
    this.send(this.events.termsAccepted);
  }

  private showEligible(amount: Amount | undefined): void {
    this.eligibleAmount.set(amount);
    // A new finance shows the eligible amount as a hint in the empty field; without a display text
    // the earlier placeholder stays.
    if (!this.facade.isTopUp && amount?.display) this.form.amount.placeholder = amount.display;
  }

  private show(pricing: PricingDetailsLmp): FlowEvent<ApplicationEvent> | void {
    const terms = this.application.pricedTerms;
    // Missing priced terms count as a refusal, and the returned event takes the customer onward.
    // Otherwise nothing is returned and the page stays open with the figures.
    if (!terms) return { name: this.events.refused };
    this.showEligible(pricing.eligibleAmount);
    // Should the priced amount differ from the typed one, writing it back makes the form equal the
    // terms; without this, result would stay undefined and the figures hidden.
    this.form.amount.value = terms.amount;
    this.priced.set({ terms, pricing });
  }
}
