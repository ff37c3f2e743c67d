/*
 * Asks about work, income and the purpose of the account, showing some questions only when earlier
 * answers call for them. The form model holds the fields and those conditions, and the page
 * supplies the choices. Lists that need no earlier answer are loaded together in `lists`; the
 * other three wait for a field. Employment status decides the occupations and the income sources,
 * and the occupation in turn decides the amounts.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { of } from 'rxjs';

import { NO_ADDITIONAL_INCOME } from '#features/personal-info/kyc/kyc-record.types';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { askWhile } from '#shared/forms/ask-while';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { longCodeField } from '#shared/reference/code-field';
import { LoginFacade } from '#shared/session/login.facade';

import { ActivateAccountFacade } from '../../activate-account.facade';
import { hasEmployer } from '../../questions/answers';
import {
  choiceField,
  dependentList,
  digitsField,
  EMPTY_TEXT,
  inTitleCase,
  loadLists,
  textField,
} from '../../questions/fields';
import { DependentFieldComponent } from '../../questions/pages/dependent-field.component';
import { HighRiskModalComponent } from '../../questions/pages/high-risk-modal.component';
import { QuestionPage } from '../../questions/pages/question-page';

/**
 * Most conditions read field values and can change while the customer types or chooses.
 * Nationality comes in through the constructor instead, as it is fixed for the life of the form.
 */
class ActivateAccountDetailsFormModel extends QuiFormModel {
  readonly employmentStatus = choiceField('private.activateAccount.inputs.mainFormView.employmentStatus.label');
  readonly employerName = textField('private.activateAccount.inputs.mainFormView.employerName.label');
  readonly occupation = choiceField('private.activateAccount.inputs.mainFormView.occupation.label');
  readonly primarySourceIncome = choiceField('private.activateAccount.inputs.mainFormView.primarySourceIncome.label');
  readonly primaryIncomeAmount = choiceField('private.activateAccount.inputs.mainFormView.primaryIncomeAmount.label');
  readonly paymentMethod = choiceField('private.activateAccount.inputs.mainFormView.paymentMethod.label');
  readonly additionalIncome = choiceField('private.activateAccount.inputs.mainFormView.additionalIncome.label');
  readonly proofOfAdditionalIncome = choiceField(
    'private.activateAccount.inputs.mainFormView.proofOfAdditionalIncome.label',
  );
  readonly additionalIncomeInfo = choiceField('private.activateAccount.inputs.mainFormView.additionalIncomeInfo.label');
  readonly homeCountry = longCodeField('private.activateAccount.inputs.mainFormView.homeCountry.label', {
    emptyText: EMPTY_TEXT,
  });
  readonly homeCountryAddress = textField('private.activateAccount.inputs.mainFormView.homeCountryAddress.label');
  readonly homeCountryTelephone = digitsField(
    'private.activateAccount.inputs.mainFormView.homeCountryTelephone.label',
    7,
    15,
  );
  readonly purposeOfAccount = choiceField('private.activateAccount.inputs.mainFormView.purposeOfAccount.label');

  constructor(isNonSaudi: boolean) {
    super();
    // Fields of a subclass are assigned only after `super()` returns, so the base constructor
    // cannot see them. `init()` is therefore called here, when all of them exist and before the
    // conditions refer to them.
    this.init();
    askWhile(() => hasEmployer(this.employmentStatus.value), this.employerName);
    // An unanswered question counts as no additional income: null becomes `NO_ADDITIONAL_INCOME`,
    // the comparison gives false, and neither proof nor details are asked for. Any other choice
    // brings up both.
    askWhile(
      () => (this.additionalIncome.value ?? NO_ADDITIONAL_INCOME) !== NO_ADDITIONAL_INCOME,
      this.proofOfAdditionalIncome,
      this.additionalIncomeInfo,
    );
    // This condition reads no field, so the three home-country questions are either asked
    // throughout or not at all.
    askWhile(() => isNonSaudi, this.homeCountry, this.homeCountryAddress, this.homeCountryTelephone);
  }
}

/** Work, income and what the first account is for. */
@Component({
  selector: 'app-activate-account-details-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    DependentFieldComponent,
    HighRiskModalComponent,
    PageComponent,
    QuiDropdownFieldModule,
    QuiTextFieldModule,
    SelectorHubModule,
  ],
  templateUrl: './details.component.html',
})
export class ActivateAccountDetailsViewComponent extends QuestionPage {
  /**
   * Has to stand above `form`, because class fields are initialised in the order they are written
   * and the form's constructor needs this value.
   */
  private readonly isNonSaudi = inject(LoginFacade).isNonSaudiCustomer;

  /**
   * The form is given the facade's `fieldsActivateAccount` to keep its values in, so the answers
   * are not held by this page alone.
   */
  protected readonly form = new ActivateAccountDetailsFormModel(this.isNonSaudi).keepIn(
    inject(ActivateAccountFacade).fieldsActivateAccount,
  );
  /**
   * Each pair joins a field to the request for its choices. For a Saudi customer `of([])` answers
   * at once with an empty list, so no countries are requested and the pair still has a result.
   */
  protected readonly lists = pageLoad(() =>
    loadLists(
      [this.form.employmentStatus, this.commonFacade.getEmployment()],
      [this.form.paymentMethod, this.commonFacade.getPaymentMethod().pipe(this.answers.keepList('payment'))],
      [this.form.additionalIncome, this.commonFacade.getAdditionalIncome()],
      [this.form.proofOfAdditionalIncome, this.commonFacade.getAdditionalIncomeProof()],
      [
        this.form.additionalIncomeInfo,
        this.commonFacade.getAdditionalIncomeInfo().pipe(this.answers.keepList('moreIncome')),
      ],
      [this.form.homeCountry, this.isNonSaudi ? this.commonFacade.getHomeCountries() : of([])],
      [this.form.purposeOfAccount, this.commonFacade.getOpeningPurpose()],
    ),
  );
  /**
   * `keepList` comes before `inTitleCase`, so it receives the occupations as the API method gave
   * them. In the other order it would receive the names already recased for display.
   */
  protected readonly occupations = dependentList(this.form.employmentStatus, this.form.occupation, (status) =>
    this.commonFacade.getOccupations(status).pipe(this.answers.keepList('occupation'), inTitleCase),
  );
  protected readonly sources = dependentList(this.form.employmentStatus, this.form.primarySourceIncome, (status) =>
    this.commonFacade.getPrimarySourceIncome(status).pipe(this.answers.keepList('incomeSource')),
  );
  /**
   * Last link of a chain: the status gives the occupations, and the chosen occupation gives the
   * amounts. A change to the first question can therefore reach this list through the second.
   */
  protected readonly amounts = dependentList(this.form.occupation, this.form.primaryIncomeAmount, (occupation) =>
    this.commonFacade.getPrimaryIncomeAmount(occupation).pipe(this.answers.keepList('income')),
  );
}
