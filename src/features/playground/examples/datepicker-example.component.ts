/*
 * Shows two date ranges, the second with long labels, and a single date field. One form class
 * holds the models, and each field in the template is bound to one of them. The calendar icon is
 * given to each field as a template named afterInside.
 */
import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiDatepickerFieldModule } from '#kit/dates/date-field/datepicker-field.component';
import { QuiDatepickerRangeFieldModule } from '#kit/dates/date-field/datepicker-range-field.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { QuiDateFieldModel, QuiDateRangeFieldModel } from '#kit/forms/models/date-field.models';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiIconsModule } from '#kit/shell/icon/icon.component';

import { sampleText } from '../parts/sample-text';

class DatesForm extends QuiFormModel {
  /**
   * One model covers both ends of the range, with label for the start and labelTo for the end.
   */
  readonly dateFieldRange = new QuiDateRangeFieldModel({
    label: sampleText('playground.date.from'),
    labelTo: sampleText('playground.date.to'),
  });
  /**
   * Takes the same options as the range above; only the texts differ, and the template adds a
   * class for long labels to this field.
   */
  readonly dateFieldRangeLong = new QuiDateRangeFieldModel({
    label: sampleText('playground.date.from-long'),
    labelTo: sampleText('playground.date.to-long'),
  });
  /**
   * The only field with allowControls set.
   */
  readonly completeField = new QuiDateFieldModel({
    label: sampleText('playground.date.birth'),
    allowControls: true,
  });

  constructor() {
    super();
    // Called after super() and the field initializers, as the three models do not exist any
    // earlier.
    this.init();
  }
}

@Component({
  selector: 'app-datepicker-example',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiDatepickerFieldModule, QuiDatepickerRangeFieldModule, QuiIconsModule, QuiTextModule, TranslatePipe],
  template: `
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.date.range' | translate }}</qui-text>
    <qui-datepicker-range-field [model]="myForm.dateFieldRange">
      <ng-template #afterInside><qui-icon icon="calendar" /></ng-template>
    </qui-datepicker-range-field>
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.date.range-long' | translate }}</qui-text>
    <qui-datepicker-range-field
      class="qui-form-field--datepicker-range--long-label"
      [model]="myForm.dateFieldRangeLong"
    >
      <ng-template #afterInside><qui-icon icon="calendar" /></ng-template>
    </qui-datepicker-range-field>
    <qui-text color="secondary" fontSize="xxs">{{ 'playground.date.single' | translate }}</qui-text>
    <qui-datepicker-field [model]="myForm.completeField">
      <ng-template #afterInside><qui-icon icon="calendar" /></ng-template>
    </qui-datepicker-field>
  `,
})
export class DatepickerExampleComponent {
  /**
   * Belongs to this component instance, so opening the example anew starts with new models.
   */
  protected readonly myForm = new DatesForm();
}
