/*
 * Holds the two fields of the service choice: the chosen service and the search text that narrows
 * the list.
 */
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiAutocompleteFieldModel } from '#kit/forms/models/select-field.models';
import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';

import type { GovernmentService } from '../government-request';

export type ServiceChoiceTexts = Readonly<
  Record<'title' | 'subtitle' | 'service' | 'selectOne' | 'serviceName', string>
>;

export class ServiceChoiceFormModel extends QuiFormModel {
  readonly serviceField = new QuiAutocompleteFieldModel<GovernmentService, string>({
    id: 'serviceField',
    // The field's value is the key alone and not the whole service, so it can be compared and
    // restored as a string.
    valueGetter: ({ key }) => key,
  });
  readonly searchField = new QuiTextFieldModel({ id: 'searchField' });

  constructor() {
    super();
    // Called here because subclass fields are initialised only after `super()` returns; in the
    // base constructor neither field would exist yet.
    this.init();
  }
}
