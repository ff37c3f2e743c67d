/*
 * Shows text and password fields and moves one of them, incremental, up and down in steps. The
 * text in that field is the only source: amount reads it as a number, min and max derive from
 * amount, and step writes the new number back as text.
 */
import { ChangeDetectionStrategy, Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { QuiTextFieldModule } from '#kit/forms/text-field/text-field.component';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { FieldsForm } from './form-fields-example.model';

const STEP = 100;
const MOST = 1000;

@Component({
  selector: 'app-form-fields-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, QuiIconsModule, QuiPasswordFieldModule, QuiTextFieldModule, TranslatePipe],
  templateUrl: './form-fields-example.component.html',
  styles: `
    .inactive {
      opacity: 0.4;
    }
  `,
})
export class FormFieldsExampleComponent {
  protected readonly myForm = new FieldsForm();
  /**
   * Number('') is 0 and Number('abc') is NaN, which || turns into 0, so the limits and the step
   * calculation get a real number.
   */
  private readonly amount = computed(() => Number(this.myForm.incremental.value) || 0);
  protected readonly min = computed(() => this.amount() <= 0);
  protected readonly max = computed(() => this.amount() >= MOST);

  protected step(direction: 1 | -1): void {
    // Clamps to the range 0 to 1000: from 950 a step up gives 1050 and stores '1000', from 50 a
    // step down gives -50 and stores '0'.
    this.myForm.incremental.value = String(Math.min(MOST, Math.max(0, this.amount() + direction * STEP)));
  }
}
