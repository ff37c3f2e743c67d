/*
 * Loads the recent transfers and opens an information sheet by itself when that list comes back
 * empty. From the sheet the customer either continues, which just closes it, or goes to the app's
 * address for the device in the system browser. The host element is hidden, so the component takes
 * no room in the page around it.
 */
import { afterRenderEffect, ChangeDetectionStrategy, Component, inject, untracked, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { QuiButtonModule } from '#kit/display/button/button.component';
import { SystemBrowserService } from '#native/browsers/system-browser.service';
import { DeviceInfoFacade } from '#shared/application/device-info.facade';
import { GenericHubContainerComponent } from '#shared/containers/generic-hub-container.component';
import { pageLoad } from '#shared/page/page-load';
import { settings } from '#shared/settings';

import { TransfersFacade } from '../../transfers.facade';

/** Tells a customer without recent transfers what has changed, and where the bank's payments app is. It opens by itself. */
@Component({
  selector: 'app-transfer-changes-hub',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [GenericHubContainerComponent, QuiButtonModule, TranslatePipe],
  host: { hidden: '' },
  template: `
    <app-generic-hub-container #hub isReadOnly heading="private.transfers.transferFlowChangesHub.title">
      <div class="sheet centred">
        <img alt="Fleet Pay" src="assets/images/banks-icons/fleet-pay.svg" width="72" height="72" />
        <p>{{ 'private.transfers.transferFlowChangesHub.subTitle' | translate }}</p>
        <qui-button
          type="compact"
          [text]="'private.transfers.transferFlowChangesHub.goToFleetPay' | translate"
          (execute)="goToFleetPay()"
        />
        <qui-button
          type="full"
          typeStyle="primary"
          [text]="'common.buttons.continue' | translate"
          (execute)="hub.closeHub()"
        />
      </div>
    </app-generic-hub-container>
  `,
  styleUrl: '../../sheet.scss',
})
export class TransferChangesHubComponent {
  private readonly browser = inject(SystemBrowserService);
  private readonly device = inject(DeviceInfoFacade);
  private readonly facade = inject(TransfersFacade);
  private readonly sheet = viewChild.required(GenericHubContainerComponent);
  private readonly recent = pageLoad(() => this.facade.recentSearch());

  constructor() {
    // Runs after rendering because the sheet is a required view query, which throws when it is
    // read before the view exists. It runs again whenever the loaded value changes.
    afterRenderEffect(() => {
      // The strict comparison matters: while there is no value the length is undefined, not 0, so
      // the sheet stays shut until an empty list has really arrived. Opening is untracked so that
      // signals read inside openHub don't trigger this effect again.
      if (this.recent.value()?.length === 0) untracked(() => this.sheet().openHub());
    });
  }

  protected goToFleetPay(): void {
    // A device that isn't reported as iOS, or whose details are absent, gets the Android address.
    this.browser.open(settings.fleetPayAddresses[this.device.device?.isIOS ? 'ios' : 'android']).subscribe();
  }
}
