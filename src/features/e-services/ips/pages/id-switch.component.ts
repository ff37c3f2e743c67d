/*
 * Puts a label, the id number and a sliding checkbox into one row. The content to reverse belongs
 * to the checkbox field, where encapsulated styles would not reach it. Without encapsulation the
 * styles apply to the whole page, so they begin with app-ips-id-switch, which has to change
 * together with the selector.
 */
import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiCheckboxFieldModule } from '#kit/forms/checkbox-field/checkbox-field.component';
import { QuiCheckboxFieldModel } from '#kit/forms/models/checkbox-field.model';

/** The customer's id number, with the switch that makes it an alias at the end of its row. */
@Component({
  selector: 'app-ips-id-switch',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiCheckboxFieldModule, TranslatePipe],
  encapsulation: ViewEncapsulation.None,
  template: `
    <qui-checkbox-field type="slide" data-test="ips-id" [model]="model()">
      <ng-template #after
        >{{ 'private.eServiceIPS.fields.id_number' | translate }} <small>{{ idNumber() }}</small></ng-template
      >
    </qui-checkbox-field>
  `,
  styles: `
    app-ips-id-switch .qui-checkbox__content {
      flex-direction: row-reverse;
    }

    app-ips-id-switch small {
      display: block;
      color: var(--ink-600);
      font-size: var(--text-s);
    }
  `,
})
export class IdSwitchComponent {
  /**
   * Created by the caller, whose form reads the switch through it.
   */
  readonly model = input.required<QuiCheckboxFieldModel>();
  /**
   * Without a value the label stands alone.
   */
  readonly idNumber = input<string>();
}
