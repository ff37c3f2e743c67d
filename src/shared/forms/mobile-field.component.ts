import { booleanAttribute, ChangeDetectionStrategy, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextFieldModel } from '#kit/forms/models/text-field.model';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';

import { mobileFormat, toFullMobile, toLocalMobile } from './mobile-number';

/** A Saudi mobile number behind its country code. It understands every way in which people write one. */
@Component({
  selector: 'app-mobile-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextFieldModule, TranslatePipe],
  template: `
    <qui-text-field
      class="qui-form-field--ltr"
      inputMode="tel"
      [autocomplete]="autocomplete()"
      [textFormat]="format()"
      [model]="model()"
    >
      <ng-template #previousInside
        ><bdi dir="ltr"
          >+{{ ('public.onboarding.createUser.phoneExtension' | translate).replace('+', '') }}</bdi
        ></ng-template
      >
    </qui-text-field>
  `,
})
export class MobileFieldComponent {
  readonly model = input.required<QuiTextFieldModel>();
  /** Whether the model keeps "966512345678", with `fullMobileRules`, and not "512345678", with `localMobileRules`. */
  readonly isFull = input(false, { transform: booleanAttribute });
  readonly autocomplete = input('off');

  protected readonly format = computed(() => mobileFormat(this.isFull() ? toFullMobile : toLocalMobile));
}
