import { ChangeDetectionStrategy, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { eventSender } from '#shared/page/event-sender';
import { GenericResultPageComponent } from '#shared/results/generic-result-page.component';

@Component({
  selector: 'app-apply-credit-card-information-rejection-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericResultPageComponent, QuiButtonModule, TranslatePipe],
  template: `
    <app-generic-result-page
      iconType="info"
      title="private.applyCreditCard.information.rejection.title"
      desc="private.applyCreditCard.information.rejection.description"
      (done)="send('cancel')"
    >
      <ng-template #actionTemplate>
        <qui-button
          type="full"
          typeStyle="secondary"
          leftIcon="headset"
          data-test="result-action"
          [text]="'private.applyCreditCard.information.rejection.customerCare' | translate"
          (execute)="send(settings)"
        />
      </ng-template>
    </app-generic-result-page>
  `,
})
export class ApplyCreditCardInformationRejectionViewComponent {
  protected readonly send = eventSender();
  protected readonly settings = privateSettingsDashboard.flowName;
}
