import { ChangeDetectionStrategy, Component, computed, input, output, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiSanitizedInputBase } from '../field/sanitized-input-base';
import { toLatinDigits } from '../models/characters';
import { cleanedBy, fillMask, QuiTextFormat } from '../typing/text-format';
import { QuiTypedTextDirective } from '../typing/typed-text.directive';

/** One line of text, bound to a `QuiTextFieldModel`, whose validators choose keyboard, length and characters. */
@Component({
  selector: 'qui-text-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiTypedTextDirective, ReactiveFormsModule],
  host: { class: 'qui-form-field--text' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <input
          type="text"
          class="qui-form-field__data"
          [quiFieldControl]="this"
          [quiTypedText]="shownFormat()"
          [formControl]="model().control"
          [placeholder]="model().placeholder"
          [attr.autocomplete]="autocomplete()"
          [attr.autocorrect]="autocorrect()"
          [attr.autocapitalize]="autocapitalize()"
          [attr.spellcheck]="spellCheck()"
          [attr.pattern]="pattern()"
          [attr.inputmode]="inputMode() ?? model().keyboard"
          (refused)="refuse($event)"
          (blur)="blurEvent.emit()"
        />
      </ng-template>
    </qui-form-field-input-wrapper>
  `,
})
export class QuiTextFieldComponent extends QuiSanitizedInputBase {
  readonly autocomplete = input('off');
  readonly autocorrect = input('off');
  readonly autocapitalize = input('off');
  readonly spellCheck = input('false');
  /** A hint for the keyboard; the model's validators check the text. */
  readonly pattern = input<string>();
  /** The keyboard, when it shall not follow from the validators. */
  readonly inputMode = input<string>();
  /** Takes a digit for each 0 and shows all other characters as they stand, such as "0000 0000". */
  readonly mask = input<string>();
  /** How the text is cleaned and shown, when that shall not follow from the validators. */
  readonly textFormat = input<QuiTextFormat>();

  /** The customer has left the input. */
  readonly blurEvent = output<void>();

  protected readonly shownFormat = computed((): QuiTextFormat => {
    const mask = this.mask();
    return mask
      ? {
          read: cleanedBy((text) => toLatinDigits(text).replace(/\D/g, '')),
          show: (text) => fillMask(text, mask),
          separators: /\D/g,
        }
      : (this.textFormat() ?? this.format());
  });
}

/** What a screen imports to place text fields. */
export const QuiTextFieldModule = [QuiTextFieldComponent] as const;
