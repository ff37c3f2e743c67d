/*
 * Binds a multi-line text area to the control of its model. What is typed or pasted goes through
 * the `quiTypedText` directive, which reads it with `format()`, writes back the kept text and
 * reports it to the form control. When the directive emits `refused`, the value goes to
 * `refuse()`. The directive recognises the `textarea` element by its name and therefore keeps line
 * breaks, which it turns into blanks in a single-line input.
 */
import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiSanitizedInputBase } from '../field/sanitized-input-base';
import { QuiTextareaFieldModel } from '../models/text-field.model';
import { QuiTypedTextDirective } from '../typing/typed-text.directive';

/** A text of several lines. */
@Component({
  selector: 'qui-textarea-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiTypedTextDirective, ReactiveFormsModule],
  host: { class: 'qui-form-field--text-area' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <textarea
          class="qui-form-field__data"
          [quiFieldControl]="this"
          [quiTypedText]="format()"
          [formControl]="model().control"
          [placeholder]="model().placeholder"
          [rows]="rows()"
          [attr.autocapitalize]="autocapitalize()"
          [attr.autocomplete]="autocomplete()"
          [attr.spellcheck]="spellCheck()"
          (refused)="refuse($event)"
        ></textarea>
      </ng-template>
    </qui-form-field-input-wrapper>
  `,
  styles: '.qui-form-field--text-area .qui-form-field__data { resize: none; }',
})
export class QuiTextareaFieldComponent extends QuiSanitizedInputBase<QuiTextareaFieldModel> {
  readonly autocapitalize = input('none');
  readonly autocomplete = input('off');
  /**
   * Bound as a DOM property, so it takes a number. The style above switches off resizing by hand.
   */
  readonly rows = input(3);
  /**
   * A text and not a boolean, since it is written as an attribute: "false" switches checking off,
   * while an empty attribute would switch it on.
   */
  readonly spellCheck = input('false');
}

/** What a screen imports to place multi-line fields. */
export const QuiTextareaFieldModule = [QuiTextareaFieldComponent] as const;
