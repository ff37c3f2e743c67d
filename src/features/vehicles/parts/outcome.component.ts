import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericResultPageComponent, type ResultLook } from '#shared/results/generic-result-page.component';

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
      (done)="activeFlow.sendEvent({ name: doneEvent() })"
    >
      <ng-template #actionTemplate>
        @if (stepToMend(); as step) {
          <qui-button
            type="full"
            typeStyle="secondary"
            data-test="result-mend"
            [text]="'private.vehicles.changeDetails' | translate"
            (execute)="activeFlow.sendEvent({ name: step })"
          />
        }
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="result-action"
          [text]="actionText() | translate"
          (execute)="activeFlow.sendEvent({ name: actionEvent() })"
        />
      </ng-template>
    </app-generic-result-page>
  `,
})
export class OutcomeComponent {
  protected readonly activeFlow = inject(ActiveFlow);

  /** Unless told otherwise it is a failure, which leads to customer care. */
  readonly look = input<ResultLook>('failure');
  readonly actionEvent = input<string>(privateSettingsDashboard.flowName);
  readonly heading = input.required<string>();
  readonly text = input<string>();
  readonly params = input<Record<string, string>>({});
  readonly actionText = input.required<string>();
  readonly doneEvent = input.required<string>();
  /** The step where the customer can put right what the bank has refused; all entries are still there. */
  readonly stepToMend = input<string>();
}
