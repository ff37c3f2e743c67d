/*
 * Shows a single pin code field with a translated sample label.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiPinCodeFieldModule } from '#kit/forms/code-fields/pin-code-field.component';
import { QuiPinCodeFieldModel } from '#kit/forms/models/code-field.model';

import { sampleText } from '../parts/sample-text';

@Component({
  selector: 'app-pin-code-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPinCodeFieldModule],
  template: `<qui-pin-code-field [model]="pin" />`,
})
export class PinCodeExampleComponent {
  /**
   * Stands alone without a surrounding form, because the field component needs only a model to
   * bind to.
   */
  protected readonly pin = new QuiPinCodeFieldModel({ label: sampleText('playground.fields.pin') });
}
