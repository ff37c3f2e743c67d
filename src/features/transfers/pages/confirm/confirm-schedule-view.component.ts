import { ChangeDetectionStrategy, Component } from '@angular/core';

import { ConfirmBaseComponent } from './confirm-base.component';

/** The confirmation of a standing order. */
@Component({
  selector: 'app-confirm-schedule-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [ConfirmBaseComponent],
  template: `<app-confirm-base
    lead="private.transfers.confirm.schedule.subTitle"
    nextText="private.transfers.confirm.schedule.setUp"
  />`,
})
export class ConfirmScheduleViewComponent {}
