/*
 * Wraps the checkbox field and puts the projected words after the box. It keeps no state of its
 * own.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';

import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import type { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';

/** A box to tick, with its words as content. */
@Component({
  selector: 'app-consent-box',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCheckboxFieldModule],
  template: `
    <qui-checkbox-field class="qui-checkbox--terms-conditions" data-test="terms-box" [model]="model()">
      <ng-template #after><ng-content /></ng-template>
    </qui-checkbox-field>
  `,
})
export class ConsentBoxComponent {
  /**
   * Created and held by the parent, which can therefore read the tick from the same object.
   */
  readonly model = input.required<QuiCheckboxFieldModel>();
}
