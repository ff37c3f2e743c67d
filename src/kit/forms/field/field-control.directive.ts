import { computed, Directive, ElementRef, inject, input } from '@angular/core';

import { QuiEntryFieldModel } from '../models/described-field.model';
import { QuiAnyField } from './base-field';

/** Ties the element that is typed in or tapped to its field's label, errors and help. */
@Directive({
  selector: '[quiFieldControl]',
  host: {
    '[id]': 'field().model().id',
    '[attr.aria-label]': 'name()',
    '[attr.aria-required]': '(canBeRequired && field().isRequired()) || null',
    '[attr.aria-invalid]': 'field().hasError() || null',
    '[attr.aria-describedby]': 'field().detailsId()',
  },
})
export class QuiFieldControlDirective {
  readonly field = input.required<QuiAnyField>({ alias: 'quiFieldControl' });

  /** ARIA has no required button. */
  protected readonly canBeRequired =
    !inject<ElementRef<Element>>(ElementRef).nativeElement.matches('button:not([role])');

  /** A field without a label is known by its placeholder. */
  protected readonly name = computed(() => {
    const { label, placeholder } = this.field().model() as Partial<QuiEntryFieldModel>;
    return label ? null : placeholder || null;
  });
}
