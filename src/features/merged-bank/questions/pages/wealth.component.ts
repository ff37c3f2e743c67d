/*
 * Asks about wealth, its source, the number of transactions and the countries that money goes to.
 * The first three live in a form, while the countries are kept in an answer signal of their own,
 * so going on needs both a form and at least one selected country. The merged bank is treated more
 * mildly: its wealth questions are optional, and a failed list of levels doesn't hold up the page.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { catchError, of, tap } from 'rxjs';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { codeField } from '#shared/reference/code-field';

import { hinted, loadLists, textField } from '../fields';
import { QUESTION_TEXTS } from '../question-texts';
import { CountriesFieldComponent } from './countries-field.component';
import { QuestionPage } from './question-page';

class ActivateAccountHighRiskFormModel extends QuiFormModel {
  private readonly texts = inject(QUESTION_TEXTS);
  readonly wealthLevel = codeField(this.texts.wealthLevel, this.texts.emptyText);
  readonly sourceOfWealth = codeField(this.texts.sourceOfWealth, this.texts.emptyText);
  readonly numberOfTransactions = hinted(
    textField(this.texts.transactions, QuiValidators.onlyNumbers, QuiValidators.wholeNumber),
    'private.activateAccount.inputs.mainFormView.expecteNumTransactions.placeholder',
  );

  /**
   * The flag comes from the flow: true for the merged bank.
   */
  constructor(isWealthOptional: boolean) {
    super();
    this.init();
    // Emptying the validators lets both fields stay blank. It doesn't disable them, and the number
    // of transactions keeps its own rules.
    if (isWealthOptional) [this.wealthLevel, this.sourceOfWealth].forEach((field) => field.setValidators([]));
  }
}

/** What a customer under review owns, and where the money goes. */
@Component({
  selector: 'app-activate-account-high-risk-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [CountriesFieldComponent, PageComponent, QuiDropdownFieldModule, QuiTextFieldModule],
  template: `
    <app-page
      canCancel
      [barTitle]="texts.barTitle"
      heading="private.activateAccount.wealthView.title"
      [lead]="texts.wealthLead"
      nextText="common.buttons.next"
      [load]="[lists, countries]"
      [form]="form"
      [canGoOn]="answers.selectedCountries().length > 0"
      (next)="proceed.run()"
    >
      @if (!form.wealthLevel.disabled) {
        <qui-dropdown-field [model]="form.wealthLevel" />
      }
      <qui-dropdown-field [model]="form.sourceOfWealth" />
      <qui-text-field [model]="form.numberOfTransactions" />
      @if (countries.value(); as countries) {
        <app-countries-field [countries]="countries" [(selected)]="answers.selectedCountries" />
      }
    </app-page>
  `,
})
export class ActivateAccountHighRiskViewComponent extends QuestionPage {
  /**
   * Comes before `lists`, whose loader reaches into this form for the fields to fill.
   */
  protected readonly form = new ActivateAccountHighRiskFormModel(this.isMergedBank).keepIn(this.answers.highRiskFields);
  /**
   * One load for both dropdowns. A failed source of wealth isn't caught in either activation,
   * unlike the levels below.
   */
  protected readonly lists = pageLoad(() =>
    loadLists(
      [this.form.wealthLevel, this.getWealthLevels()],
      [this.form.sourceOfWealth, this.commonFacade.getSourceOfWealth().pipe(this.answers.keepList('wealthSource'))],
    ),
  );
  /**
   * Loaded apart from the dropdowns, because the countries go to the checkbox sheet. That sheet is
   * created only once this has a value.
   */
  protected readonly countries = pageLoad(() => this.commonFacade.getMainCountriesTransfer());

  /** A customer of the merged bank may leave this question open, so it stops nobody: without options it isn't asked. */
  private getWealthLevels() {
    // `keepList` sits ahead of the fallback, so the empty list that stands in for a failure
    // doesn't pass through it.
    const levels$ = this.commonFacade.getWealthLevel().pipe(this.answers.keepList('wealth'));
    // Here the question is required, so an error is passed on to the page's load.
    if (!this.isMergedBank) return levels$;
    // The order matters: a failure first becomes an empty list and then reaches `tap`, which
    // disables the field just as for an empty answer. With four levels `disabled` turns false and
    // the template shows the dropdown; with none it is left out.
    return levels$.pipe(
      catchError(() => of([])),
      tap((levels) => (this.form.wealthLevel.disabled = levels.length === 0)),
    );
  }
}
