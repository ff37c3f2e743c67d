import { Directive, input } from '@angular/core';

import { QuiAnyField } from './base-field';

/** Ties the element that is typed in or tapped to its field's label, errors and help. */
@Directive({
  selector: '[quiFieldControl]',
  host: {
    '[id]': 'field().model().id',
    '[attr.aria-required]': 'field().isRequired() || null',
    '[attr.aria-invalid]': 'field().hasError() || null',
    '[attr.aria-describedby]': 'field().detailsId()',
  },
})
export class QuiFieldControlDirective {
  readonly field = input.required<QuiAnyField>({ alias: 'quiFieldControl' });
}
