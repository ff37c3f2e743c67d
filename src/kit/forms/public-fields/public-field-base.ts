import { Directive, input, output } from '@angular/core';

import { QuiFormFieldBase } from '../field/base-field';
import { QuiTextFieldModel } from '../models/text-field.model';

/** The large fields of the public pages. They draw their box themselves, with the placeholder as its label. */
@Directive({
  host: {
    class: 'qui-component qui-form-field qui-form-field--floating qui-public-field',
    '[class.qui-public-field--unlabeled]': '!model().label',
  },
})
export abstract class QuiPublicFieldBase<M extends QuiTextFieldModel> extends QuiFormFieldBase<M> {
  /** An icon before the text. */
  readonly icon = input<string>();

  /** The link inside the field was tapped. */
  readonly clickLink = output<void>();
  readonly blurEvent = output<void>();
  readonly focusEvent = output<void>();

  override focus(): void {
    this.host.querySelector('input')?.focus();
  }

  protected onClickLink(event: Event): void {
    event.preventDefault();
    if (!this.isDisabled()) {
      this.clickLink.emit();
    }
  }
}
