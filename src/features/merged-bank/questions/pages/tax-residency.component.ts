/*
 * Keeps a small form for each country of tax residency, in panels of which one is open at a time.
 * `EntryList` holds the forms and the drafts behind them, and the view adds the limit, the
 * validity of the whole and the country options. An effect shares out the loaded countries among
 * the forms, so that a country picked in one is missing from the others. It runs again when the
 * countries arrive, a form comes or goes, or a choice changes.
 */
import { ChangeDetectionStrategy, Component, computed, effect, inject, untracked } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiLanguageService } from '#kit/services/language.service';
import { PageComponent } from '#shared/page/page.component';
import { pageLoad } from '#shared/page/page-load';
import { SelectorHubModule } from '#shared/pickers/selector-hub.component';
import { AcceptTermsComponent } from '#shared/reference/accept-terms.component';
import { longCodeField } from '#shared/reference/code-field';

import { type TaxResidency } from '../answers';
import { digitsField, EMPTY_TEXT } from '../fields';
import { EntryList } from './entry-list';
import { EntryPanelComponent } from './entry-panel.component';
import { QuestionPage } from './question-page';

/**
 * Reaching this number only hides the add button; `EntryList` itself sets no limit.
 */
const MOST_COUNTRIES = 3;

class ActivateAccountTaxResidencyFormModel extends QuiFormModel {
  readonly country = longCodeField('private.activateAccount.taxResidencyView.inputs.country', {
    emptyText: EMPTY_TEXT,
  });
  readonly taxIdNumber = digitsField('private.activateAccount.taxResidencyView.inputs.taxIdNumber', 9);

  constructor() {
    super();
    // Has to follow the creation of both fields, which happens after `super()`.
    this.init();
  }
}

/** Up to three countries where the customer pays tax. */
@Component({
  selector: 'app-activate-account-tax-residency-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    AcceptTermsComponent,
    EntryPanelComponent,
    PageComponent,
    QuiButtonModule,
    QuiTextFieldModule,
    SelectorHubModule,
    TranslatePipe,
  ],
  template: `
    <app-page
      canCancel
      [barTitle]="texts.barTitle"
      heading="private.activateAccount.taxResidencyView.title"
      lead="private.activateAccount.taxResidencyView.subtitle"
      nextText="common.buttons.next"
      [load]="countries"
      [canGoOn]="isValid() && !!terms.value"
      (next)="proceed.run()"
    >
      @for (form of list.forms(); track form) {
        <app-entry-panel heading="private.activateAccount.taxResidencyView.country" [list]="list" [index]="$index">
          <app-selector-hub [hubTitle]="form.country.label" [model]="form.country" />
          <qui-text-field [model]="form.taxIdNumber" />
        </app-entry-panel>
      }
      @if (canAdd()) {
        <qui-button
          type="compact"
          leftIcon="plus"
          [text]="'private.activateAccount.taxResidencyView.addCountry' | translate"
          (execute)="list.add()"
        />
      }
      <app-accept-terms
        aboveAction
        [model]="terms"
        [text]="'private.activateAccount.taxResidencyView.acceptTandC' | translate"
        [linkText]="'private.activateAccount.taxResidencyView.learnMore' | translate"
      />
    </app-page>
  `,
})
export class ActivateAccountTaxResidencyViewComponent extends QuestionPage {
  /**
   * `EntryList` adds to and removes from the very array it is given, so the stored answers gain
   * and lose entries together with the forms. An empty array gets its first draft there.
   */
  protected readonly list = new EntryList<TaxResidency, ActivateAccountTaxResidencyFormModel>(
    this.answers.taxResidencyFields,
    (draft) => new ActivateAccountTaxResidencyFormModel().keepIn(draft),
  );
  protected readonly countries = pageLoad(() => this.commonFacade.getCountriesFATCA());
  /**
   * With two forms 2 < 3 still allows another; with three the button goes.
   */
  protected readonly canAdd = computed(() => this.list.forms().length < MOST_COUNTRIES);
  /**
   * Closed panels count too. The page gets no form of its own to check, so this and the terms are
   * what its `canGoOn` rests on.
   */
  protected readonly isValid = computed(() => this.list.forms().every((form) => form.getValid()));

  constructor() {
    super();
    // `compare` can be taken off the collator because its getter returns a function already bound
    // to it.
    const { compare } = new Intl.Collator(inject(QuiLanguageService).currentLanguageCode);
    // No country can be chosen twice.
    const chosen = computed(() =>
      this.list
        .forms()
        .map(({ country }) => country.value)
        .join(),
    );
    // `chosen` is one joined text, so typing a tax number, which leaves it equal, doesn't run this
    // again.
    effect(() => {
      // Until the load has a value this is an empty list, and every field gets no options.
      const all = Object.entries(this.countries.value() ?? {})
        .map(([key, description]) => ({ key, description }))
        .sort((one, other) => compare(one.description, other.description));
      const fields = this.list.forms().map(({ country }) => country);
      // A field without a choice leaves an empty piece here. The split relies on country keys that
      // contain no comma.
      const taken = chosen().split(',');
      // A field keeps its own choice among its options. With A in the first form and B in the
      // second, the first offers everything but B and the second everything but A. `field.value`
      // is read untracked, since `chosen` already reports changes of country.
      untracked(() =>
        fields.forEach((field) => field.setData(all.filter(({ key }) => key === field.value || !taken.includes(key)))),
      );
    });
  }
}
