/*
 * Builds a form model around one text field whose placeholder follows the language.
 */
import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

/** A form with nothing but a search field. */
export class SearchFormModel extends QuiFormModel {
  /**
   * Calls inject while the field is initialised, so the form can only be created in an injection
   * context, such as a component's field initialiser.
   */
  readonly search = new QuiTextFieldModel({ placeholder: inject(TranslateService).stream('playground.search') });

  constructor() {
    super();
    // Runs here because subclass fields are assigned only after super() returns; before that,
    // search would still be undefined.
    this.init();
  }
}
