/*
 * Renders a native label tied to a control by id, and nothing at all while its text is missing or
 * empty. The required and disabled flags only switch classes on that label; they change nothing on
 * the control itself.
 */
import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';

/** The label above a group of choices. */
@Component({
  selector: 'qui-label',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  template: `
    @if (label()) {
      <label
        class="label-field"
        [attr.for]="id()"
        [class.is-required]="isRequired()"
        [class.is-disabled]="isDisabled()"
      >
        {{ label() }}
      </label>
    }
  `,
  styles: '.label-field { display: block; color: var(--ink-600); font-size: var(--text-s); }',
})
export class QuiLabelComponent {
  readonly label = input<string>();
  /** The id of the labelled control. */
  readonly id = input<string>();
  readonly isRequired = input(false);
  readonly isDisabled = input(false);
}
