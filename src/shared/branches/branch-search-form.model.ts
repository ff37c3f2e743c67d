/*
 * Holds the single text field of the branch search, which starts empty and takes its placeholder
 * from a translation stream, so the words follow the language.
 */
import type { TranslateService } from '@ngx-translate/core';

import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

export class BranchSearchFormModel extends QuiFormModel {
  readonly searchBox: QuiTextFieldModel;

  constructor(translate: TranslateService) {
    super();
    this.searchBox = new QuiTextFieldModel({
      id: 'search',
      defaultValue: '',
      placeholder: translate.stream('private.branch.common.placeholders.search'),
    });
    // Comes last, when `searchBox` is assigned; while `super()` runs, the field isn't there yet.
    this.init();
  }
}
