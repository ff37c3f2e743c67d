import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  contentChild,
  input,
  TemplateRef,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiErrorComponent } from '../../messages/error.component';
import { QuiFieldMessagesComponent } from '../../messages/field-messages.component';
import { QuiDescribedFieldModel } from '../../models/described-field.model';
import { QuiFramedField, QuiRangeFieldBase } from '../form-field-input-base';

/**
 * The frame of every field: label, box with its slots, help and messages. A field makes it the root of its view, hands
 * itself over and draws its input in the template `#input` (and `#inputTo`, `#previousInput`).
 */
@Component({
  selector: 'qui-form-field-input-wrapper',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [NgTemplateOutlet, QuiErrorComponent, QuiFieldMessagesComponent, QuiIconComponent, TranslatePipe],
  host: { '(click)': 'passOn($event)' },
  templateUrl: './input-wrapper.component.html',
  styleUrl: '../form-field.scss',
})
export class QuiFormFieldInputWrapperComponent {
  readonly field = input.required<QuiFramedField>();

  protected readonly input = contentChild('input', { read: TemplateRef, descendants: false });
  protected readonly inputTo = contentChild('inputTo', { read: TemplateRef, descendants: false });
  protected readonly previousInput = contentChild('previousInput', { read: TemplateRef, descendants: false });

  protected readonly isEncompassed = computed(() => this.field().labelType() === 'encompassed');
  private readonly rangeField = computed(() => {
    const field = this.field();
    return field instanceof QuiRangeFieldBase ? field : undefined;
  });

  protected readonly from = computed(() => {
    const range = this.rangeField();
    const { id, label, description } = this.field().model() as QuiDescribedFieldModel;
    return {
      id,
      className: 'qui-form-field__main--default',
      label: range?.hasEmptyLabel() ? emptyText : label,
      description: range?.hasEmptyDescription() ? emptyText : description,
      input: this.input(),
    };
  });

  /** The second box, which only range fields have. */
  protected readonly to = computed(() => {
    const range = this.rangeField();
    if (!range) {
      return undefined;
    }
    const { idTo, labelTo, descriptionTo } = range.model();
    return {
      id: idTo,
      className: 'qui-form-field__main--to',
      label: range.hasEmptyLabelTo() ? emptyText : labelTo,
      description: range.hasEmptyDescriptionTo() ? emptyText : descriptionTo,
      input: this.inputTo(),
    };
  });
  protected readonly showTo = computed(() => !!this.rangeField()?.showTo());

  /** The browser repeats a tap on the label as a tap on its input: a screen hears of it once. */
  protected passOn(event: Event): void {
    const target = event.target as Element;
    const control = target.closest('label')?.control;
    if (control && !control.contains(target)) event.stopPropagation();
  }
}

/** Takes up the row of a missing label; the styles hide it. */
const emptyText = 'Empty';
