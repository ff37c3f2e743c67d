/*
 * Lays out the hour and minute wheels and, on request, the one for the half of the day. It keeps
 * no selection of its own: the items come from the signals of the TimeWheels object, and two-way
 * bindings write each turn back to it, which recomputes the other wheels.
 */
import { ChangeDetectionStrategy, Component, input, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiIosSelectorComponent } from '../wheel/wheel.component';
import { TimeWheels } from './time-wheels';

/** The wheels for hour, minute and half of the day, side by side. */
@Component({
  selector: 'qui-time-wheels',
  changeDetection: ChangeDetectionStrategy.OnPush,
  encapsulation: ViewEncapsulation.None,
  imports: [QuiIosSelectorComponent, TranslatePipe],
  host: { style: 'display: contents' },
  template: `
    <qui-ios-selector
      [label]="'qui-component.timepicker.hour' | translate"
      [items]="wheels().hours()"
      [(selectedValue)]="wheels().selectedHour"
    />
    <qui-ios-selector
      [label]="'qui-component.timepicker.minute' | translate"
      [items]="wheels().minutes()"
      [(selectedValue)]="wheels().selectedMinute"
    />
    @if (showMeridiem()) {
      <qui-ios-selector
        [label]="'qui-component.timepicker.meridiem' | translate"
        [items]="wheels().meridiems()"
        [(selectedValue)]="wheels().selectedMeridiem"
      />
    }
  `,
})
export class QuiTimeWheelsComponent {
  readonly wheels = input.required<TimeWheels>();
  /**
   * Should agree with the format given to createTimeWheels: with 24 hours the hour alone is
   * complete, with twelve it needs this wheel.
   */
  readonly showMeridiem = input(false);
}
