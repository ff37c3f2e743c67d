/*
 * Lets the customer choose how much emergency cash to withdraw and from which account, and loads
 * any request that is still pending. The facade supplies the payer, the pending request and the
 * draft in which the form is kept, so the component holds no request logic itself. The amount is
 * derived from the text field as the form changes.
 */
import { ChangeDetectionStrategy, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { translated } from '#kit/forms/models/translated';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PayingAccountComponent } from '#shared/accounts/paying-account.component';
import { InfoSheetComponent } from '#shared/containers/info-sheet.component';
import { amountOf } from '#shared/money/money';
import { eventSender } from '#shared/page/event-sender';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';

import { EmergencyCashFacade } from '../emergency-cash.facade';
import { PendingCashComponent } from './pending-cash.component';

/**
 * The introductory text of the page also states this limit in words, so the two must change
 * together.
 */
const MOST_CASH = 1000;

class EmergencyCashAmountFormModel extends QuiFormModel {
  /**
   * The pattern accepts multiples of 100 without a leading zero: 100, 500 and 1000 match, while 0,
   * 50, 150 and 0500 do not.
   */
  readonly withdrawalAmount = new QuiTextFieldModel({
    id: 'withdrawalAmount',
    label: translated('private.emergencyCash.inputs.withdrawalAmount'),
    placeholder: translated('private.emergencyCash.inputs.sar'),
    validators: [
      QuiValidators.required,
      QuiValidators.onlyNumbers,
      QuiValidators.wholeNumber,
      QuiValidators.maxNumber(MOST_CASH),
      {
        type: 'error',
        function: QuiValidators.pattern(/^[1-9]\d*00$/),
        customResourceKey: 'private.emergencyCash.inputs.multiplesOfHundred',
      },
    ],
  });

  constructor() {
    super();
    // Must run here and not in the base constructor, because the field above is assigned after
    // super() returns.
    this.init();
  }
}

/** From which account and how much, or the request that already waits. */
@Component({
  selector: 'app-withdrawal-amount-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    InfoSheetComponent,
    PageComponent,
    PayingAccountComponent,
    PendingCashComponent,
    QuiButtonModule,
    QuiTextFieldModule,
    TranslatePipe,
  ],
  templateUrl: './withdrawal-amount-view.component.html',
})
export class EmergencyCashViewComponent {
  private readonly facade = inject(EmergencyCashFacade);

  protected readonly send = eventSender();
  protected readonly payer = this.facade.payer;
  protected readonly form = new EmergencyCashAmountFormModel().keepIn(this.facade.draft);
  protected readonly pending = pageLoad(() => this.facade.loadPendingEmergencyCash());
  /**
   * Number gives 0 for an empty string and NaN for other text, so the result is meaningful once
   * the validators pass.
   */
  protected readonly amount = computed(() => amountOf(Number(this.form.withdrawalAmount.value)));
}
