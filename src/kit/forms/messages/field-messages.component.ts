/*
 * Puts two independent blocks under a field, each shown when the field says so, and both may stand
 * there together. The error block takes the errors that the model releases for view, which are
 * null until errors are to be shown. The success block takes the control's raw errors instead, so
 * its rules can be ticked off before that.
 */
import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';

import type { QuiAnyField } from '../field/base-field';
import { QuiErrorComponent } from './error.component';
import { QuiFormFieldSuccessComponent } from './success.component';

/** What stands under a field: its errors while it is in error, and the rules that are ticked off. */
@Component({
  selector: 'qui-field-messages',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiErrorComponent, QuiFormFieldSuccessComponent],
  template: `
    @if (field().hasError()) {
      <qui-form-field-error
        [validationList]="field().getValidationList('error')"
        [validationErrors]="field().model().getErrorsToView()"
        [customErrors]="field().model().customErrors"
        [label]="field().model().label"
        [showIcon]="showIcon()"
      />
    }
    @if (field().hasSuccess()) {
      <qui-form-field-success
        [validationList]="field().getValidationList('success')"
        [validationErrors]="field().model().getItemErrors()"
      />
    }
  `,
})
export class QuiFieldMessagesComponent {
  readonly field = input.required<QuiAnyField>();
  /**
   * On by default here, while the error component's own default is off.
   */
  readonly showIcon = input(true);
}
