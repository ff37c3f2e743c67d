import { ChangeDetectionStrategy, Component, ViewEncapsulation, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';

import { QuiCalendarType } from '../values/date';

/** Switches a date field between the two calendars; the chosen days stay the same. */
@Component({
  selector: 'qui-calendar-type',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [TranslatePipe],
  template: `
    <div
      class="qui-calendar-type"
      role="radiogroup"
      [attr.aria-label]="'qui-component.datepicker.calendar' | translate"
    >
      @for (calendar of calendars; track calendar.type) {
        <label class="qui-calendar-type__option">
          <input
            type="radio"
            class="qui-calendar-type__input"
            [name]="model().id + '-calendar'"
            [checked]="model().calendarType === calendar.type"
            (change)="choose(calendar.type)"
          />
          {{ calendar.label | translate }}
        </label>
      }
    </div>
  `,
  styleUrl: './calendar-type.component.scss',
})
export class QuiCalendarTypeComponent {
  readonly model = input.required<QuiDateFieldModel | QuiDateRangeFieldModel>();
  readonly changed = output<QuiCalendarType>();

  protected readonly calendars: readonly { type: QuiCalendarType; label: string }[] = [
    { type: 'gregorian', label: 'qui-component.datepicker.label-gregorian' },
    { type: 'ummalqura', label: 'qui-component.datepicker.label-ummalqura' },
  ];

  protected choose(type: QuiCalendarType): void {
    const model = this.model();
    model.calendarType = type;
    // The model keeps its value in the field's own calendar; it takes it over anew, and nobody hears of a new day.
    if (model instanceof QuiDateRangeFieldModel) model.setValueNoEmit(model.value);
    else model.setValueNoEmit(model.value);
    this.changed.emit(type);
  }
}
