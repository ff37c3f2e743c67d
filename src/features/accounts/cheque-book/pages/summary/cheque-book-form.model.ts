/*
 * Holds the choices of the summary page as select fields, each with a whole option as its value.
 * The fields start without lists; offer hands the lists over and then sets each value again from
 * them, matched by key.
 */
import type { KeyDescriptionResponse } from '#api/records/common/key-description';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiAutocompleteFieldModel, QuiDropdownFieldModel } from '#kit/forms/models/select-field.models';
import { translated } from '#kit/forms/models/translated';

const option = {
  textGetter: ({ description }: KeyDescriptionResponse) => description ?? '',
  valueGetter: (chosen: KeyDescriptionResponse) => chosen,
};

/** Each value is the chosen option itself: the bank gets its text as well. */
export class ChequeBookFormModel extends QuiFormModel {
  readonly branch = new QuiAutocompleteFieldModel<KeyDescriptionResponse, KeyDescriptionResponse>({
    ...option,
    label: translated('private.chequeBook.summaryView.branch'),
    emptyText: translated('private.chequeBook.summaryView.branchEmpty'),
    searchBy: 'description',
    validators: [QuiValidators.required],
  });
  /**
   * Needs no required rule, since offer falls back to the first type.
   */
  readonly bookType = new QuiDropdownFieldModel<KeyDescriptionResponse, KeyDescriptionResponse>({
    ...option,
    label: translated('private.chequeBook.summaryView.bookType'),
  });
  /** Additional books are ordered only when the customer chooses them. */
  readonly reissue = new QuiDropdownFieldModel<KeyDescriptionResponse, KeyDescriptionResponse>({
    ...option,
    label: translated('private.chequeBook.summaryView.reissue'),
    emptyText: translated('private.chequeBook.summaryView.reissueEmpty'),
  });

  constructor() {
    super();
    // Field initialisers run after super, so only here do the fields exist for init.
    this.init();
  }

  offer({ branches, types, reissues }: Record<'branches' | 'types' | 'reissues', KeyDescriptionResponse[]>): void {
    this.branch.setData(branches);
    this.bookType.setData(types);
    this.reissue.setData(reissues);
    // What was chosen in another language is the same option with another text.
    const listed = (options: KeyDescriptionResponse[], chosen?: KeyDescriptionResponse) =>
      chosen && options.find(({ key }) => key === chosen.key);
    // An English 204 becomes the 204 of the new list, with its text. A key that is not listed
    // gives undefined, and the required branch has to be chosen again.
    this.branch.value = listed(branches, this.branch.value);
    // With P and B listed, B stays B and an unknown key becomes P. An empty list leaves undefined.
    this.bookType.value = listed(types, this.bookType.value) ?? types[0];
    // No fallback here: the first entry would be a choice the customer never made.
    this.reissue.value = listed(reissues, this.reissue.value);
  }
}
