/*
 * Places the digit boxes in the common field frame and adds an eye that shows or hides the PIN.
 * The frame receives the whole field and draws its slots; the eye's template gets there through
 * getDefaultAfterInside. A tap on the eye flips showsDigits, which changes both the icon and the
 * type of the boxes, while the model's value stays untouched.
 */
import {
  ChangeDetectionStrategy,
  Component,
  input,
  linkedSignal,
  output,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { QuiFormFieldInputBase, QuiLabelType } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiPinCodeFieldModel } from '../models/code-field.model';
import { QuiCodeBoxesComponent } from './code-boxes.component';

/** The PIN of a card, hidden unless the model or the customer wants to read it. */
@Component({
  selector: 'qui-pin-code-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiCodeBoxesComponent, QuiFormFieldInputWrapperComponent, QuiIconsModule, TranslatePipe],
  host: { class: 'qui-pin-code', '(click)': 'onClick($event)' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <qui-code-boxes
          class="qui-form-field__data qui-pin-code__wrapper"
          name="qui-pin-code"
          [model]="model()"
          [isHidden]="!showsDigits()"
          (completed)="pinCodeComplete.emit()"
        />
      </ng-template>
    </qui-form-field-input-wrapper>
    <ng-template #ownAfterInside>
      <span class="qui-form-field__item qui-form-field__link">
        <qui-icon
          class="qui-form-field__icon"
          [icon]="showsDigits() ? 'eye' : 'eyeSlash'"
          [label]="(showsDigits() ? 'qui-component.form.hide-text' : 'qui-component.form.show-text') | translate"
          (click)="showsDigits.set(!showsDigits())"
        />
      </span>
    </ng-template>
  `,
  styleUrl: './pin-code-field.component.scss',
})
export class QuiPinCodeFieldComponent extends QuiFormFieldInputBase<QuiPinCodeFieldModel> {
  /**
   * Replaces the base default, floating, with a label that stands above the boxes.
   */
  override readonly labelType = input<QuiLabelType>('default');

  /** All digits are there; the model's value is the PIN. */
  readonly pinCodeComplete = output<void>();

  /**
   * Starts with what the model says and can then be set by the eye. A new model starts it afresh,
   * so the customer's choice does not carry over.
   */
  protected readonly showsDigits = linkedSignal(() => this.model().showPinCode);
  private readonly boxes = viewChild.required(QuiCodeBoxesComponent);
  /**
   * Undefined until the view is created. The base class reads it inside a computed, which runs
   * again once the template is there.
   */
  private readonly ownAfterInside = viewChild('ownAfterInside', { read: TemplateRef });

  override focus(): void {
    this.boxes().focus();
  }

  /** A tap between the boxes. */
  protected onClick({ target }: Event): void {
    // closest also finds a tap on something inside the icon, so using the eye does not move the
    // cursor into a box.
    if (!(target as Element).closest('input, qui-icon')) {
      this.focus();
    }
  }

  /**
   * Asked only when the screen places no #afterInside of its own, so such a template takes the
   * place of the eye.
   */
  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.model().viewPinCodeToggle ? this.ownAfterInside() : undefined;
  }
}

/** What a screen imports to place PIN fields. */
export const QuiPinCodeFieldModule = [QuiPinCodeFieldComponent] as const;
