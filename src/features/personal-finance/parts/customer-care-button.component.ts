import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { ActiveFlow } from '#core/flows/active-flow';
import { privateSettingsDashboard } from '#features/settings/settings.flow-names';
import { QuiButtonModule } from '#kit/display/button/button.component';

/** Leads to the settings, where customer care is reached. */
@Component({
  selector: 'app-customer-care-button',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [QuiButtonModule, TranslatePipe],
  template: `<qui-button
    type="full"
    typeStyle="secondary"
    leftIcon="headset"
    data-test="customer-care"
    [text]="text() | translate"
    (execute)="open()"
  />`,
})
export class CustomerCareButtonComponent {
  private readonly activeFlow = inject(ActiveFlow);

  readonly text = input('private.personalFinance.actions.customer_care');

  protected open(): void {
    this.activeFlow.sendEvent({ name: privateSettingsDashboard.flowName });
  }
}
