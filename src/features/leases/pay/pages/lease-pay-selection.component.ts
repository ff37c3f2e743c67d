/*
 * Collects the amount for a lease payment and checks that the chosen account can carry it. The
 * facade's draft is the shared state: lease and payer come from it, and the form is kept in its
 * entries, where the result page and the payment rows later read the amount. Loading the terms
 * suggests the instalment and may open the no-funds notice at once. Going on repeats the check
 * with the amount as it then stands.
 */
import { ChangeDetectionStrategy, Component, computed, inject, viewChild } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { tap } from 'rxjs';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { NoFundsComponent } from '#shared/accounts/no-funds.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { amountOf } from '#shared/money/money';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { type DetailRow, DetailRowsComponent } from '#shared/rows/detail-rows.component';

import { carName } from '../../parts/car-name';
import { LeasePayFacade } from '../lease-pay.facade';

class AutoLeasePaySelectionForm extends QuiFormModel {
  readonly amountToPay = new QuiNumberFieldModel({
    label: translated('private.autoLeasePay.payment_amount'),
    currency: translated('private.autoLeasePay.currency'),
    decimals: 2,
    validators: [QuiValidators.required, QuiValidators.greaterThan(0)],
  });

  constructor() {
    super();
    // Field initialisers of a subclass run after super(), so amountToPay exists only from here on.
    // A call from the base constructor would come before it.
    this.init();
  }
}

/** How much to pay and from where, or the numbers to pay it through Sadad. */
@Component({
  selector: 'app-auto-lease-pay-selection-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DetailRowsComponent,
    NoFundsComponent,
    PageComponent,
    PayingAccountComponent,
    QuiNumberFieldModule,
    TranslatePipe,
  ],
  templateUrl: './lease-pay-selection.component.html',
})
export class AutoLeasePaySelectionViewComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(LeasePayFacade);
  private readonly noFunds = viewChild(NoFundsComponent);
  private readonly draft = this.facade.draft;

  protected readonly car = carName(this.draft.lease);
  protected readonly payer = this.draft.payer;
  protected readonly form = new AutoLeasePaySelectionForm().keepIn(this.draft.entries);
  protected readonly terms = pageLoad(() =>
    this.facade.getTerms().pipe(
      tap(({ due, installment }) => {
        // Only null or undefined is filled in, so an amount that the draft brought along survives
        // the load.
        this.form.amountToPay.value ??= installment?.value;
        // The account has to cover the larger of the two: with 1,500 due and 500 entered, the
        // check is made against 1,500.
        const needed = Math.max(due?.value ?? 0, this.form.amountToPay.value ?? 0);
        // Without a chosen account there is nothing to judge, so no notice opens.
        if (this.payer.account() && !this.payer.covers(needed)) this.noFunds()?.open();
      }),
    ),
  );

  /**
   * A missing or negative amount due counts as 0, so -50 gives 0.
   */
  protected readonly due = computed(() => amountOf(Math.max(this.terms.value()?.due?.value ?? 0, 0)));
  protected readonly coversDue = computed(() => this.payer.covers(this.due()));
  protected readonly needed = computed(() =>
    amountOf(Math.max(this.due().value ?? 0, this.form.amountToPay.value ?? 0)),
  );

  /**
   * The copied code is translated once, when the component is created. The second row takes the
   * lease number both for its text and for copying.
   */
  protected readonly sadadRows: DetailRow[] = [
    {
      label: 'private.autoLeasePay.sadad_orla_code.label',
      valueKey: 'private.autoLeasePay.sadad_orla_code.value',
      copy: inject(TranslateService).instant('private.autoLeasePay.sadad_orla_code.value'),
    },
    {
      label: 'private.autoLeasePay.sadad_reference.label',
      valueKey: 'private.autoLeasePay.sadad_reference.value',
      params: { number: this.draft.lease?.number },
      copy: this.draft.lease?.number,
    },
  ];

  protected next(): void {
    if (this.payer.covers(this.needed())) this.activeFlow.sendEvent({ name: FlowEvents.Next });
    else this.noFunds()?.open();
  }
}
