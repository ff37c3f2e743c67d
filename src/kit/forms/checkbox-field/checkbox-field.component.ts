/*
 * Draws one yes-or-no field as a box or a slide switch. The value, the errors and the disabled
 * state stay in the model; QuiBaseField reads them as signals, and the host bindings turn these
 * into classes.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, contentChild, input, TemplateRef, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiBaseField } from '../field/base-field';
import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiErrorComponent } from '../messages/error.component';
import { QuiCheckboxFieldModel } from '../models/checkbox-field.model';

/** A check box or slide switch. Text with a link of its own goes into the template `#after`. */
@Component({
  selector: 'qui-checkbox-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiErrorComponent, QuiFieldControlDirective, QuiIconComponent, ReactiveFormsModule],
  host: {
    class: 'qui-component qui-checkbox',
    '[class.qui-checkbox--slide]': "type() === 'slide'",
    '[class.qui-checkbox--disabled]': 'isDisabled()',
    '[class.qui-checkbox--hasError]': 'hasError()',
    '[class.qui-checkbox--primary]': "typeStyle() === 'primary'",
    '[class.qui-checkbox--secondary]': "typeStyle() === 'secondary'",
  },
  templateUrl: './checkbox-field.component.html',
  styleUrl: './checkbox-field.component.scss',
})
export class QuiCheckboxFieldComponent extends QuiBaseField<QuiCheckboxFieldModel> {
  readonly type = input<'default' | 'slide'>('default');
  readonly typeStyle = input<'primary' | 'secondary'>('primary');

  /**
   * Looks at direct children only, so an #after that stands deeper, inside another element, is not
   * taken. It is undefined when the screen gives no such template.
   */
  protected readonly after = contentChild('after', { read: TemplateRef, descendants: false });

  override focus(): void {
    // The base method throws, so the field has to bring its own. Before the view is drawn there is
    // no input, and the call does nothing.
    this.host.querySelector('input')?.focus();
  }
}

/** What a screen imports to place check boxes and switches. */
export const QuiCheckboxFieldModule = [QuiCheckboxFieldComponent] as const;
