/*
 * Turns a list of rules into rows that are marked as met or open, by comparing the list with the
 * errors the control has at present. Both inputs feed one computed list, so a row changes its
 * icon, class and state text as soon as new errors arrive. The row's text is also its tracking
 * key, so rules need different texts.
 */
import { ChangeDetectionStrategy, Component, computed, input, ViewEncapsulation } from '@angular/core';
import { ValidationErrors } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTextComponent } from '#kit/display/text/text.component';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiValidatorEntry } from '../models/validation';

/** Rules that are ticked off while the customer types, such as those of a new password. */
@Component({
  selector: 'qui-form-field-success',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIconComponent, QuiTextComponent, TranslatePipe],
  host: { class: 'qui-component qui-form-field--text qui-form-field__success--unvalidated' },
  template: `
    @for (message of validationMessages(); track message.text) {
      <qui-text class="qui-form-field-success__rule" type="line" [class.isValidated]="message.validated">
        @if (message.validated) {
          <qui-icon icon="check-circle-fill" />
        }
        {{ message.text | translate: message }}
        <span class="qui-form-field-success__state">
          {{ (message.validated ? 'qui-component.form.rule-met' : 'qui-component.form.rule-open') | translate }}
        </span>
      </qui-text>
    }
  `,
  styleUrl: './messages.scss',
})
export class QuiFormFieldSuccessComponent {
  readonly validationList = input<readonly QuiValidatorEntry[]>([]);
  readonly validationErrors = input<ValidationErrors | null>();

  /**
   * A rule is met when its function's name is no key of the errors; the value under the key plays
   * no part. With rules a and b and the errors `{ a: true }`, a is open and b is met. Null or
   * missing errors count as an empty object, so every rule is met.
   */
  protected readonly validationMessages = computed(() =>
    this.validationList().map((entry) => ({
      text: entry.customResourceKey ?? `qui-component.form.success-${entry.function.name}`,
      value: entry,
      validated: !(entry.function.name in (this.validationErrors() ?? {})),
    })),
  );
}
