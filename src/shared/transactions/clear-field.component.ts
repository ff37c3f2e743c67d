/*
 * Draws a text button while the bound field model reports that it is not empty, and resets that
 * model on a tap. The spoken label adds the field's own label, so that several such buttons on one
 * sheet can be told apart.
 */
import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { QuiBaseFieldModel } from '#kit/forms/models/base-field.model';

/** Empties one field of the filter, once it holds something. */
@Component({
  selector: 'app-clear-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [TranslatePipe],
  template: `
    @if (!model().getIsEmpty()) {
      <button
        type="button"
        [attr.aria-label]="('private.accounts.clear' | translate) + ' ' + model().label"
        (click)="clear($event)"
      >
        {{ 'private.accounts.clear' | translate }}
      </button>
    }
  `,
  styles: `
    button {
      color: var(--sea-700);
      font-weight: 500;
    }
  `,
})
export class ClearFieldComponent {
  /**
   * Required: the template reads the model at its first drawing and has no fallback.
   */
  readonly model = input.required<QuiBaseFieldModel>();

  protected clear(event: Event): void {
    event.stopPropagation(); // the field around it would open
    this.model().resetValue();
  }
}
