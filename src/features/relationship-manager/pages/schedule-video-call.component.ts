/*
 * Asks for the date and time of a video call and keeps the answer in the facade's draft. The form
 * model checks that a moment is given and that it lies in the future. Next sends an event that the
 * flow answers by opening the step for the call's details. No request is made here; the facade
 * reads the kept date later, when it builds one.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { QuiDateTimePickerModule } from '#kit/dates/time/date-time-picker-field.component';
import { QuiGregorianDate } from '#kit/dates/values/date';
import { QuiDateTime } from '#kit/dates/values/date-time';
import { QuiTime } from '#kit/dates/values/time';
import { QuiFormModel } from '#kit/forms/models/form.model';
import { QuiValidators } from '#kit/forms/models/qui-validators';
import { QuiDateTimeFieldModel } from '#kit/forms/models/time-field.models';
import { translated } from '#kit/forms/models/translated';
import { fieldRule } from '#shared/forms/field-rule';
import { PageComponent } from '#shared/page/page.component';

import { RelationshipManagerFacade } from '../relationship-manager.facade';
import { privateRelationshipManager } from '../relationship-manager.flow-names';

/**
 * Compares with the clock at the time the rule runs, not when the page opened, so a moment that
 * was fine earlier can fail later. The present moment itself doesn't pass.
 */
const liesAhead = fieldRule<{ getDate(): Date }>(
  'liesAhead',
  'private.relationshipManager.scheduleVideo.past',
  (moment) => moment.getDate() > new Date(),
);

class ScheduleVideoCallForm extends QuiFormModel {
  /**
   * The minimum starts at 00:00, so it doesn't rule out the hours of that day that are already
   * over; liesAhead does. At 15:10, today's 15:00 is refused and 15:15 passes.
   */
  readonly date = new QuiDateTimeFieldModel({
    label: translated('private.relationshipManager.scheduleVideo.date'),
    minutesInterval: 15,
    minDateTime: new QuiDateTime(null, { date: new QuiGregorianDate(), time: new QuiTime({ hour: 0, minutes: 0 }) }),
    validators: [QuiValidators.required, liesAhead],
  });

  constructor() {
    super();
    // Has to come after super(), because the date field is created only once the base constructor
    // has returned.
    this.init();
    this.date.valueChange$.subscribe(() => this.date.showErrorsInView());
  }
}

/** When the video call is to be. */
@Component({
  selector: 'app-schedule-video-call',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiDateTimePickerModule],
  template: `
    <app-page
      canCancel
      heading="private.relationshipManager.scheduleVideo.mainTitle"
      lead="private.relationshipManager.scheduleVideo.description"
      nextText="common.buttons.next"
      nextId="call-next"
      [form]="form"
      (next)="next()"
    >
      <qui-date-time-picker-field inputType="iOS" [model]="form.date" />
    </app-page>
  `,
})
export class ScheduleVideoCallComponent {
  private readonly activeFlow = inject(ActiveFlow);

  /**
   * Tied to the draft's schedule object, the same one performVideoCall reads the date from.
   */
  protected readonly form = new ScheduleVideoCallForm().keepIn(inject(RelationshipManagerFacade).draft.schedule);

  protected next(): void {
    this.activeFlow.sendEvent({ name: privateRelationshipManager.steps.privateVideoChat });
  }
}
