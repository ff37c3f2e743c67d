import {
  booleanAttribute,
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  TemplateRef,
  viewChild,
  ViewEncapsulation,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiFieldControlDirective } from '#kit/forms/field/field-control.directive';
import { QuiLabelType, QuiRangeFieldBase } from '#kit/forms/field/form-field-input-base';
import { QuiFormFieldInputWrapperComponent } from '#kit/forms/field/input-wrapper/input-wrapper.component';
import { QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiTypedTextDirective } from '#kit/forms/typing/typed-text.directive';
import { QuiIconComponent } from '#kit/shell/icon/icon.component';

import { DayLimits } from '../calendar/available-day';
import { QuiDate, QuiDateRange } from '../values/date';
import { QuiDateService } from '../values/date.service';
import { QuiDateInputDirective } from './date-input.directive';
import { QuiDatepickerOpenerDirective } from './datepicker-opener.directive';
import { createDateFormat } from './typed-date';

/** A period: two days, typed or picked. */
@Component({
  selector: 'qui-datepicker-range-field',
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
  hostDirectives: [
    {
      directive: QuiDatepickerOpenerDirective,
      inputs: ['model', 'inputType', 'initialDate', 'popupFromLabel', 'popupToLabel'],
    },
  ],
  host: { class: 'qui-form-field--datepicker-range qui-form-field--digits' },
  templateUrl: './datepicker-range-field.component.html',
  styleUrl: './datepicker-range-field.component.scss',
})
export class QuiDatepickerRangeFieldComponent extends QuiRangeFieldBase<QuiDateRangeFieldModel> {
  protected readonly format = createDateFormat(inject(QuiDateService).dateConfig.separator);
  private readonly calendarIcon = viewChild.required('calendarIcon', { read: TemplateRef });

  /** Leaves the pickers as the only way in. */
  readonly readonly = input(false, { transform: booleanAttribute });
  // Both boxes show their placeholders, so the label stands above them.
  override readonly labelType = input<QuiLabelType>('default');

  /** What the empty boxes say: how a date is written, or which end is which where no label does. */
  protected readonly hints = computed(() =>
    this.model().labelTo
      ? ['qui-component.datepicker.placeholder', 'qui-component.datepicker.placeholder']
      : ['qui-component.datepicker.popup-from-label', 'qui-component.datepicker.popup-to-label'],
  );

  /** An end lies on or after its start. */
  protected readonly limitsTo = computed((): DayLimits => {
    const { minDate, maxDate, allowGregorianDate, allowUmmalquraDate, value } = this.model();
    const from = value?.from;
    const isLater = !!from && from.dayNumber > minDate.dayNumber;
    return { minDate: isLater ? from : minDate, maxDate, allowGregorianDate, allowUmmalquraDate };
  });

  /** Without a start nothing is left of the period; an end before it goes. */
  protected takeFrom(from: QuiDate | undefined): void {
    const model = this.model();
    const to = model.value?.to;
    if (from) model.value = new QuiDateRange(from, to && to.dayNumber >= from.dayNumber ? to : undefined);
    else if (!model.getIsEmpty()) model.clear();
  }

  protected takeTo(to: QuiDate | undefined): void {
    const model = this.model();
    if (to || model.value?.to) model.value = new QuiDateRange(model.value?.from, to);
  }

  protected override getDefaultAfterInside(): TemplateRef<unknown> | undefined {
    return this.isDisabled() ? undefined : this.calendarIcon();
  }
}

/** What a screen imports to place fields for a period. */
export const QuiDatepickerRangeFieldModule = [QuiDatepickerRangeFieldComponent] as const;
