/*
 * Puts projected check boxes under a shared label and presents them as one ARIA group with the
 * same name.
 */
import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';

import { QuiLabelComponent } from '../field/label.component';

/** Check boxes under one label. */
@Component({
  selector: 'qui-checkbox-group',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiLabelComponent],
  host: { class: 'qui-component qui-checkbox-group', role: 'group', '[attr.aria-label]': 'label()' },
  template: `
    <qui-label
      class="qui-checkbox-group__label"
      [label]="label()"
      [isRequired]="isRequired()"
      [isDisabled]="isDisabled()"
    />
    <div class="checkbox-group__items"><ng-content /></div>
  `,
  styles: '.qui-checkbox-group { display: block; }',
})
export class QuiCheckboxGroupComponent {
  readonly label = input<string>();
  /**
   * This flag and isDisabled go to the label alone. The projected boxes take both states from
   * their own models.
   */
  readonly isRequired = input(false);
  readonly isDisabled = input(false);
}
