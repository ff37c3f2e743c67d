import { inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel, QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';

const option = {
  textGetter: ({ description }: KeyDescriptionResponse) => description ?? '',
  valueGetter: (chosen: KeyDescriptionResponse) => chosen,
};

/** Each value is the chosen option itself: the bank gets its text as well. */
export class ChequeBookFormModel extends QuiFormModel {
  private readonly translate = inject(TranslateService);

  readonly branch = new QuiAutocompleteFieldModel<KeyDescriptionResponse, KeyDescriptionResponse>({
    ...option,
    label: this.text('branch'),
    emptyText: this.text('branchEmpty'),
    searchBy: 'description',
    validators: [QuiValidators.required],
  });
  readonly bookType = new QuiDropdownFieldModel<KeyDescriptionResponse, KeyDescriptionResponse>({
    ...option,
    label: this.text('bookType'),
  });
  /** Nobody gets further books without having asked for them. */
  readonly reissue = new QuiDropdownFieldModel<KeyDescriptionResponse, KeyDescriptionResponse>({
    ...option,
    label: this.text('reissue'),
    emptyText: this.text('reissueEmpty'),
  });

  constructor() {
    super();
    this.init();
  }

  private text(name: string) {
    return this.translate.stream(`private.chequeBook.summaryView.${name}`);
  }
}
