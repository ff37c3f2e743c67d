import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiDropdownFieldModule } from '#kit/forms/select/dropdown-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import type { ForgotCredentialsVerifyForm } from './forgot-credentials-verify.form';

/** Asks for a card of the bank, then for its number and PIN. What is placed inside stands below the choice. */
@Component({
  selector: 'app-card-fields',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiDropdownFieldModule, QuiPasswordFieldModule, QuiTextFieldModule],
  host: { style: 'display: contents' },
  template: `
    <qui-dropdown-field [model]="form().verifyProductSelect" />
    <ng-content />
    @switch (form().verifyProductSelect.value) {
      @case ('debitCard') {
        <qui-text-field class="qui-form-field--ltr" mask="0000 0000 0000 0000" [model]="form().debitCardNumber" />
      }
      @case ('creditCard') {
        <qui-text-field class="qui-form-field--ltr" mask="0000 0000 0000 0000" [model]="form().creditCardNumber" />
      }
    }
    @if (form().verifyProductSelect.value) {
      <qui-password-field
        class="qui-form-field--password--display-none"
        inputMode="numeric"
        autocomplete="off"
        [model]="form().password"
      />
    }
  `,
})
export class CardFieldsComponent {
  readonly form = input.required<ForgotCredentialsVerifyForm>();
}
