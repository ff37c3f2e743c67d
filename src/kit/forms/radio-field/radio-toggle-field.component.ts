/*
 * Draws an input and a label for each option and asks the same `isChosen` and
 * `resolveIsDisabledItem` for both, so the two agree. A tap on a label reaches its input through
 * the shared id, the browser fires `change`, and `changeSelectedItem` writes the model. Ids are
 * the model's id plus the option's index, so two toggles on one page need models with different
 * ids.
 */
import { ChangeDetectionStrategy, Component, input, signal, ViewEncapsulation } from '@angular/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiRadioFieldBase } from './radio-field.component';

/** A radio group drawn as buttons or pills. A number and its text count as the same value. */
@Component({
  selector: 'qui-radio-toggle-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent],
  host: { class: 'qui-component qui-radio-toggle', role: 'radiogroup', '[attr.aria-label]': 'model().label || null' },
  template: `
    @for (item of items(); track $index) {
      <input
        type="radio"
        class="qui-radio-toggle__input"
        [id]="model().id + '_' + $index"
        [name]="model().id"
        [value]="model().resolveValue(item)"
        [checked]="isChosen(item)"
        [disabled]="resolveIsDisabledItem(item)"
        [attr.aria-label]="model().resolveText(item)"
        (change)="changeSelectedItem(item)"
      />
      <label
        class="qui-radio-toggle__label"
        [attr.for]="model().id + '_' + $index"
        [class.is-checked]="isChosen(item)"
        [class.is-disabled]="resolveIsDisabledItem(item)"
        [class.is-animated]="isAnimated()"
        [class.has-error]="hasError()"
      >
        @if (model().resolveIcon(item); as icon) {
          <qui-icon [icon]="icon" />
        }
        @if (type() !== 'button-compact') {
          {{ model().resolveText(item) }}
        }
      </label>
    }
  `,
  styleUrl: './radio-toggle-field.component.scss',
})
export class QuiRadioToggleFieldComponent extends QuiRadioFieldBase {
  /**
   * With `button-compact` the text is not drawn, but the input still carries it as its
   * `aria-label`.
   */
  readonly type = input<'button' | 'button-compact' | 'pill'>('pill');
  /** From the first choice on; the starting one appears at once. */
  protected readonly isAnimated = signal(false);

  protected isChosen(item: unknown): boolean {
    // Options need values whose texts differ. 1 and "1" match as intended, but two plain objects
    // both read "[object Object]" and would both count as chosen.
    return String(this.model().value) === String(this.model().resolveValue(item));
  }

  protected override changeSelectedItem(item: unknown): void {
    // Set before the value changes, so `is-animated` is due by the time the labels swap
    // `is-checked`. Nothing here sets it back.
    this.isAnimated.set(true);
    super.changeSelectedItem(item);
  }
}

/** What a screen imports to place them. */
export const QuiRadioToggleFieldModule = [QuiRadioToggleFieldComponent] as const;
