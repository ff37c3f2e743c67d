/*
 * Draws a text input for a number and ties it to its model. The model's decimals and the
 * component's inputs make up a format, which the typed-text directive applies to what is typed and
 * shown. Text that the directive does not take comes back through `refused`. The currency is a
 * template that the wrapper places before or after the number, by way of two overridden hooks of
 * the base class.
 */
import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  output,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';

import { QuiFieldControlDirective } from '../field/field-control.directive';
import { QuiFormFieldInputBase } from '../field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '../field/input-wrapper/input-wrapper.component';
import { QuiNumberFieldModel } from '../models/number-field.model';
import { numberFormat } from '../typing/number-format';
import { QuiTypedTextDirective } from '../typing/typed-text.directive';

/** A number or an amount with its currency. */
@Component({
  selector: 'qui-number-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiFieldControlDirective, QuiFormFieldInputWrapperComponent, QuiTypedTextDirective, ReactiveFormsModule],
  host: { class: 'qui-form-field--number qui-form-field--digits' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <input
          type="text"
          class="qui-form-field__data"
          autocomplete="off"
          [quiFieldControl]="this"
          [quiTypedText]="format()"
          [formControl]="model().control"
          [placeholder]="model().placeholder"
          [attr.inputmode]="model().decimals ? 'decimal' : 'numeric'"
          (refused)="refuse($event)"
          (blur)="blurEvent.emit()"
        />
      </ng-template>
    </qui-form-field-input-wrapper>
    <ng-template #currency>{{ model().currency }}</ng-template>
  `,
})
export class QuiNumberFieldComponent extends QuiFormFieldInputBase<QuiNumberFieldModel> {
  /** Whether thousands stand in groups: "1,250". */
  readonly thousandSeparator = input(false, { transform: booleanAttribute });
  /** Whether the model's currency stands after the number or before it. */
  readonly currencyAtEnd = input(true, { transform: booleanAttribute });

  /** The customer has left the input. */
  readonly blurEvent = output<void>();

  /**
   * Computed anew when the focus, the model's decimals or the separator change. Focus matters
   * because an amount is only written out at rest: with two decimals and grouping, a typed "1250"
   * shows as "1,250" and becomes "1,250.00" when the customer leaves.
   */
  protected readonly format = computed(() =>
    numberFormat({
      decimals: this.model().decimals,
      hasThousandSeparator: this.thousandSeparator(),
      isTyping: this.isFocused(),
    }),
  );
  /**
   * Found by a query, so it is undefined until the view has been created; the two hooks below may
   * therefore return undefined at first.
   */
  private readonly currency = viewChild('currency', { read: TemplateRef });

  /**
   * This hook and the next test `currencyAtEnd` in opposite ways, so the currency stands on one
   * side at most. Without a currency both give undefined, and no empty template is placed.
   */
  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.currencyAtEnd() && this.model().currency ? this.currency() : undefined;
  }
  protected override getDefaultPreviousInside(): TemplateRef<unknown> | undefined {
    return !this.currencyAtEnd() && this.model().currency ? this.currency() : undefined;
  }
}

/** What a screen imports to place number fields. */
export const QuiNumberFieldModule = [QuiNumberFieldComponent] as const;
