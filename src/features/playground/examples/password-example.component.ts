/*
 * Places the private password field next to the public user and password fields, so that both
 * styles can be compared. Their models come from the form shared by the field examples.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';

import { QuiSeparatorModule } from '#kit/display/separator/separator.component';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiPublicPasswordFieldModule } from '#kit/forms/public-fields/public-password-field.component';
import { QuiPublicTextFieldModule } from '#kit/forms/public-fields/public-text-field.component';

import { FieldsForm } from './form-fields-example.model';

@Component({
  selector: 'app-password-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiPasswordFieldModule, QuiPublicPasswordFieldModule, QuiPublicTextFieldModule, QuiSeparatorModule],
  template: `
    <qui-password-field [model]="myForm.passwordFieldPrivate" />
    <qui-separator type="empty" />
    <qui-public-text-field [model]="myForm.userFieldPublic" />
    <qui-separator type="empty" />
    <qui-public-password-field [model]="myForm.passwordFieldPublic" />
  `,
})
export class PasswordExampleComponent {
  /**
   * Creates its own form instance. The template uses just three of its models, so renaming those
   * in FieldsForm also means changing the bindings here.
   */
  protected readonly myForm = new FieldsForm();
}
