import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

/** The bank has surely not carried the deposit out. */
@Component({
  selector: 'app-add-money-failed',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      iconType="failure"
      title="private.orlacInvestment.addMoneyFailed.title"
      desc="private.orlacInvestment.addMoneyFailed.subtitleHeader"
      [params]="{ message }"
      (done)="done()"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          data-test="customer-care"
          [text]="'private.orlacInvestment.addMoneyFailed.customerCare' | translate"
          (execute)="customerCare()"
        />
      </ng-template>
    </app-generic-result-page>
  `,
})
export class AddMoneyFailedComponent {
  private readonly activeFlow = inject(ActiveFlow);

  protected readonly message = this.activeFlow.getData<string>('message') ?? '';

  protected done(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Cancel });
  }

  protected customerCare(): void {
    this.activeFlow.sendEvent({ name: privateSettingsDashboard.flowName });
  }
}
