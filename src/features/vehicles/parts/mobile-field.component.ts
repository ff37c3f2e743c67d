/*
 * Shows a text field with the country code in front, laid out from left to right. The template
 * takes a plus sign out of the translated code and sets its own, so "+966" and "966" both appear
 * as "+966".
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

/** A Saudi mobile number behind its country code. */
@Component({
  selector: 'app-mobile-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextFieldModule, TranslatePipe],
  template: `
    <qui-text-field class="qui-form-field--ltr qui-form-field--prefix" [model]="model()">
      <ng-template #previousInside
        >+{{ ('public.onboarding.createUser.phoneExtension' | translate).replace('+', '') }}</ng-template
      >
    </qui-text-field>
  `,
})
export class MobileFieldComponent {
  /**
   * Belongs to the parent, which reads the number from it.
   */
  readonly model = input.required<QuiTextFieldModel>();
}
