import { ChangeDetectionStrategy, Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import type { EventOf } from '#core/flows/journey';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent, type ResultLook } from '#shared/results/generic-result-page.component';

import { privateAutoLeaseDriveAbroad, privateAutoLeaseDriver, privateCarRegistration } from '../vehicles.flow-names';

/** The flows with such a page, and the way to customer care. */
const flows = [
  privateAutoLeaseDriveAbroad,
  privateAutoLeaseDriver,
  privateCarRegistration,
  privateSettingsDashboard,
] as const;
type OutcomeEvent = EventOf<(typeof flows)[number]>;

/** A result with one further way on. Its texts are keys, and both buttons send an event. */
@Component({
  selector: 'app-vehicle-outcome',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      [iconType]="look()"
      [title]="heading()"
      [desc]="text()"
      [params]="params()"
      [actionText]="stepToMend() ? 'private.vehicles.changeDetails' : actionText()"
      [actionTest]="stepToMend() ? 'result-mend' : 'result-action'"
      (action)="send(stepToMend() ?? actionEvent())"
      (done)="send(doneEvent())"
    >
      <ng-template #actionTemplate>
        @if (stepToMend()) {
          <qui-button
            type="full"
            typeStyle="tertiary"
            data-test="result-action"
            [text]="actionText() | translate"
            (execute)="send(actionEvent())"
          />
        }
      </ng-template>
    </app-generic-result-page>
  `,
})
export class OutcomeComponent {
  protected readonly send = eventSender(...flows);

  /** Unless told otherwise it is a failure, which leads to customer care. */
  readonly look = input<ResultLook>('failure');
  readonly actionEvent = input<OutcomeEvent>(privateSettingsDashboard.flowName);
  readonly heading = input.required<string>();
  readonly text = input<string>();
  readonly params = input<Record<string, string>>({});
  readonly actionText = input.required<string>();
  readonly doneEvent = input.required<OutcomeEvent>();
  /** The step where the customer can put right what the bank has refused; all entries are still there. */
  readonly stepToMend = input<OutcomeEvent>();
}
