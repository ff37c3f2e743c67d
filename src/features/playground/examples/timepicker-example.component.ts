/*
 * Shows two time pickers, one on a 24-hour clock and one on a 12-hour clock, each under its own
 * caption. They use the same label and input type, so the differences come from the options given
 * to their models.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiTimepickerFieldModule } from '#kit/dates/time/timepicker-field.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiTimeFieldModel } from '#kit/forms/models/time-field.models';

import { sampleText } from '../parts/sample-text';

@Component({
  selector: 'app-timepicker-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiTextModule, QuiTimepickerFieldModule, TranslatePipe],
  template: `
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.date.time-24' | translate }}</qui-text>
    <qui-timepicker-field inputType="iOS" [model]="fullDay" />
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.date.time-12' | translate }}</qui-text>
    <qui-timepicker-field inputType="iOS" [model]="halfDay" />
  `,
})
export class TimepickerExampleComponent {
  protected readonly fullDay = new QuiTimeFieldModel({
    label: sampleText('playground.date.time'),
    timeFormat: '24-hour',
  });
  /**
   * A separate model keeps this picker's time independent of the 24-hour one. It also sets a
   * minute interval of 5, which the other model leaves to its default.
   */
  protected readonly halfDay = new QuiTimeFieldModel({
    label: sampleText('playground.date.time'),
    timeFormat: '12-hour',
    minutesInterval: 5,
  });
}
