/*
 * Joins one text input, the calendar opener and a date model into a form field. The input
 * directive turns digits into a day, checks it against the limits of the model and hands it to
 * `take`, which writes it to the model; the value then flows back into the input through its
 * binding. The opener sits on the host and gets the same model, so a picked day and a typed one
 * end up in the same place.
 */
import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  inject,
  input,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFieldControlDirective } from '#kit/forms/field/field-control.directive';
import { QuiFormFieldInputBase } from '#kit/forms/field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '#kit/forms/field/input-wrapper/input-wrapper.component';
import { QuiDateFieldModel } from '#kit/forms/models/date-field.models';
import { QuiTypedTextDirective } from '#kit/forms/typing/typed-text.directive';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { QuiDate } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { QuiDateInputDirective } from './date-input.directive';
import { QuiDatepickerOpenerDirective } from './datepicker-opener.directive';
import { createDateFormat } from './typed-date';

/** One day, typed or picked. */
@Component({
  selector: 'qui-datepicker-field',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [
    QuiDateInputDirective,
    QuiFieldControlDirective,
    QuiFormFieldInputWrapperComponent,
    QuiIconComponent,
    QuiTypedTextDirective,
    TranslatePipe,
  ],
  hostDirectives: [{ directive: QuiDatepickerOpenerDirective, inputs: ['model', 'inputType', 'initialDate'] }],
  host: { class: 'qui-form-field--datepicker qui-form-field--digits' },
  template: `
    <qui-form-field-input-wrapper [field]="this">
      <ng-template #input>
        <input
          type="text"
          [quiFieldControl]="this"
          [quiTypedText]="format"
          [quiDateInput]="model().value"
          [limits]="model()"
          [readOnly]="readonly()"
          [placeholder]="model().placeholder || ('qui-component.datepicker.placeholder' | translate)"
          (dateRefused)="refuse($event)"
          (typed)="take($event)"
        />
      </ng-template>
    </qui-form-field-input-wrapper>
    <ng-template #calendarIcon><qui-icon icon="calendar" /></ng-template>
  `,
})
export class QuiDatepickerFieldComponent extends QuiFormFieldInputBase<QuiDateFieldModel> {
  /**
   * Built once for each field, so the separator is the one configured when the field is created.
   */
  protected readonly format = createDateFormat(inject(QuiDateService).dateConfig.separator);
  private readonly calendarIcon = viewChild.required('calendarIcon', { read: TemplateRef });

  /** Leaves the pickers as the only way in. */
  readonly readonly = input(false, { transform: booleanAttribute });

  /**
   * Nothing arrives both when the input is emptied and when a full date is refused, so a refused
   * date also removes the old value. A model that is already empty is not cleared again.
   */
  protected take(date: QuiDate | undefined): void {
    if (date) this.model().value = date;
    else if (!this.model().getIsEmpty()) this.model().clear();
  }

  /**
   * A disabled field shows no icon, in line with the opener, which opens no picker for a disabled
   * model.
   */
  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.isDisabled() ? undefined : this.calendarIcon();
  }
}

/** What a screen imports to place date fields. */
export const QuiDatepickerFieldModule = [QuiDatepickerFieldComponent] as const;
