/*
 * Asks for the customer's main source of income, its amount, any additional income and the monthly
 * deposits and withdrawals to expect. When the page loads, two reference requests run side by side
 * and their codes fill the three dropdowns. The form model is tied through keepIn to a draft in
 * the facade's application, so the answers belong to the facade's state and not to the page. The
 * next button runs the inherited proceed action.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { forkJoin, tap } from 'rxjs';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiNumberFieldModel } from '#kit/forms/models/number-field.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { translated } from '#kit/forms/models/translated';
import { QuiNumberFieldModule } from '#kit/forms/number-field/number-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { offerCodes } from '#shared/reference/code-field';
import { Wording } from '#shared/wording/wording';

import { mergedBankChoice } from '../../questions/fields';
import { QuestionPage } from '../../questions/pages/question-page';
import { TundraActivateAccountFacade } from '../tundra-activate-account.facade';

/**
 * Calls inject, so it works only in an injection context. The fields of the form model meet this
 * because the model itself is created in a field initialiser of the component.
 */
const amountField = (label: string) =>
  new QuiNumberFieldModel({
    label: translated(label),
    currency: inject(Wording).unit('SAR'),
    maxNumber: 9999,
    validators: [QuiValidators.required],
  });

class TundraIncomeAmountFormModel extends QuiFormModel {
  readonly sourceOfMainRevenue = mergedBankChoice('private.tundraActivateAccount.details.primary_source_of_income');
  readonly mainRevenueInfo = mergedBankChoice('private.tundraActivateAccount.details.primary_income_amount');
  readonly additionalIncomeInfo = mergedBankChoice('private.tundraActivateAccount.details.additional_income');
  readonly expectedMonthlyDeposit = amountField('private.tundraActivateAccount.details.expected_monthly_deposits');
  readonly expectedMonthlyWithdrawals = amountField(
    'private.tundraActivateAccount.details.expected_monthly_withdrawal',
  );

  /**
   * The field initialisers run as soon as super() returns, so all five fields exist when init is
   * called. From the base constructor they would still be undefined.
   */
  constructor() {
    super();
    this.init();
  }
}

/** The income, and how much of it will pass through the accounts. */
@Component({
  selector: 'app-tundra-activate-account-income-amount-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiDropdownFieldModule, QuiNumberFieldModule],
  template: `
    <app-page
      barTitle="private.tundraActivateAccount.common.activate_your_account"
      heading="private.tundraActivateAccount.incomeAccount.income_account"
      lead="private.tundraActivateAccount.incomeAccount.information_from_tundra"
      nextText="common.buttons.next"
      [load]="lists"
      [form]="form"
      (next)="proceed.run()"
    >
      <qui-dropdown-field [model]="form.sourceOfMainRevenue" />
      <qui-dropdown-field [model]="form.mainRevenueInfo" />
      <qui-dropdown-field [model]="form.additionalIncomeInfo" />
      <qui-number-field [model]="form.expectedMonthlyDeposit" />
      <qui-number-field [model]="form.expectedMonthlyWithdrawals" />
    </app-page>
  `,
})
export class TundraActivateAccountIncomeAmountViewComponent extends QuestionPage {
  /**
   * Has to stay above form: field initialisers run from top to bottom, and form reads
   * this.application.
   */
  private readonly application = inject(TundraActivateAccountFacade).application;

  protected readonly form = new TundraIncomeAmountFormModel().keepIn(this.application.tundraActivateAccountAmountForm);
  protected readonly lists = pageLoad(() => {
    // Read when the load runs, not when the page is created, so both requests use the employer
    // status and occupation that the application holds at that moment.
    const { employerStatus = '', occupationCode } = this.application.tundraActivateAccountForm;
    return forkJoin([
      this.commonFacade.getPrimarySourceIncome(employerStatus),
      this.commonFacade.loadTundraFormData(occupationCode),
    ]).pipe(
      tap(([sources, { mainRevenueInfo, additionalIncomeInfo }]) => {
        // ActivateAccountFacade looks up the text for a code under these same list names,
        // incomeSource and income, so they must not drift apart.
        this.answers.lists.incomeSource = sources;
        this.answers.lists.income = mainRevenueInfo;
        offerCodes(this.form.sourceOfMainRevenue, sources);
        offerCodes(this.form.mainRevenueInfo, mainRevenueInfo);
        offerCodes(this.form.additionalIncomeInfo, additionalIncomeInfo);
      }),
    );
  });
}
