/*
 * Builds the autocomplete models and the form of the hub example. One stream of translated texts
 * feeds the currencies, transaction types and categories; every emission maps the sample data
 * anew, so the lists follow a language change. The models then pick an id and a text from each
 * entry. HubForm holds the checkbox, text and radio fields and does not use that stream.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { map, shareReplay } from 'rxjs';

import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiRadioFieldModel } from '#kit/forms/models/radio-field.model';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

import { sampleOptions, sampleText } from '../parts/sample-text';
import {
  createCategories,
  createCurrencies,
  createTransactionTypes,
  hubTextKeys,
  SampleCategory,
  SampleCurrency,
} from './hub-example.data';

/** The lists of the example in the current language. */
export function createHubModels() {
  // inject works only in an injection context, so call this function from a field initialiser or
  // constructor, as HubExampleComponent does, and not from an event handler.
  const translate = inject(TranslateService);
  // stream emits the texts and emits again after each language change. shareReplay(1) lets the
  // three lists share one subscription and gives the latest texts to a list that subscribes later.
  const texts$ = translate.stream(hubTextKeys).pipe(shareReplay(1));
  const currencies$ = texts$.pipe(map(createCurrencies));
  // The emitted texts are ignored here; the emission only tells that instant should be asked again
  // in the new language. Each description needs its own number, which the fixed key list cannot
  // supply.
  const types$ = texts$.pipe(
    map(() => createTransactionTypes((number) => translate.instant('playground.hub.type-number', { number }))),
  );
  return {
    hubCurrencyModel: new QuiAutocompleteFieldModel<SampleCurrency, string>({
      label: sampleText('playground.hub.currency'),
      data: currencies$,
      valueGetter: ({ id }) => id,
      // The text of an entry is its flag image path here, while the search goes by currencyName.
      // The selector model below shows the name instead, from the same currencies.
      textGetter: ({ image }) => image,
      searchBy: 'currencyName',
      placeholder: sampleText('playground.hub.search-country'),
    }),
    selectorHubModel: new QuiAutocompleteFieldModel<SampleCurrency, string>({
      data: currencies$,
      valueGetter: ({ id }) => id,
      textGetter: ({ currencyName }) => currencyName,
      searchBy: 'currencyName',
      placeholder: sampleText('playground.hub.search-country'),
      emptyText: sampleText('playground.hub.select-country'),
    }),
    hubAutocompleteModel: new QuiAutocompleteFieldModel<{ id: string; description: string }, string>({
      label: sampleText('playground.hub.types'),
      data: types$,
      valueGetter: ({ id }) => id,
      textGetter: ({ description }) => description,
    }),
    hubAutocompleteCategoriesModel: new QuiAutocompleteFieldModel<SampleCategory, string>({
      label: sampleText('playground.hub.categories'),
      data: texts$.pipe(map(createCategories)),
      valueGetter: ({ id }) => id,
      // For the first category this is markup, since createCategories highlights its first
      // letters, so whatever draws the name has to accept HTML.
      textGetter: ({ name }) => name,
      searchBy: 'name',
      placeholder: 'Edu ...',
    }),
  };
}

export class HubForm extends QuiFormModel {
  readonly checkboxField = new QuiCheckboxFieldModel({ label: sampleText('playground.hub.type-item') });
  readonly checkboxField1 = new QuiCheckboxFieldModel({ defaultValue: true });
  readonly search = new QuiTextFieldModel({ placeholder: sampleText('playground.hub.search') });
  readonly currencyInput = new QuiTextFieldModel({ placeholder: '0' });
  /**
   * Options get their values by position in 'yn': index 0, yes, becomes y and index 1, no, becomes
   * n. A third option would get undefined, so the string must grow with the list.
   */
  readonly radioField1 = new QuiRadioFieldModel({
    disabled: false,
    data: sampleOptions('playground.hub.yes', 'playground.hub.no').pipe(
      map((options) => options.map((option, index) => ({ ...option, value: 'yn'[index] }))),
    ),
  });

  constructor() {
    super();
    // Comes last so that the models above are already on the instance when init runs.
    this.init();
  }
}
