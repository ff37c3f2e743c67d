/*
 * Draws three wheels and binds them both ways to the signals of the `DateWheels` it is given. It
 * keeps no selection of its own: a turned wheel writes its signal, and the lists that depend on it
 * follow. The host has no box, so the wheels take part directly in the layout of the parent.
 */
import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { DateWheels } from './date-wheels';
import { QuiIosSelectorComponent } from './wheel.component';

/** The wheels for day, month and year, side by side. */
@Component({
  selector: 'qui-date-wheels',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIosSelectorComponent, TranslatePipe],
  host: { style: 'display: contents' },
  template: `
    <qui-ios-selector
      [label]="'qui-component.datepicker.day' | translate"
      [items]="wheels().days()"
      [(selectedValue)]="wheels().selectedDay"
    />
    <qui-ios-selector
      class="qui-ios-selector--wide"
      [label]="'qui-component.datepicker.month' | translate"
      [items]="wheels().months()"
      [(selectedValue)]="wheels().selectedMonth"
    />
    <qui-ios-selector
      [label]="'qui-component.datepicker.year' | translate"
      [items]="wheels().years"
      [(selectedValue)]="wheels().selectedYear"
    />
  `,
})
export class QuiDateWheelsComponent {
  /**
   * Whoever creates it owns the state; another object replaces lists and selections together.
   */
  readonly wheels = input.required<DateWheels>();
}
