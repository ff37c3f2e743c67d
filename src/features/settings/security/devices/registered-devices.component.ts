/*
 * Holds the state for a list of devices from which the customer can choose the primary one.
 * Editing makes a choice possible, the chosen device is kept in a signal, and the action sends its
 * token. On success the page leaves edit mode and loads the list again, so the new primary device
 * comes from the server's answer and not from a local change.
 */
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { DeviceRest } from '#api/records/notifications/push';
import { QuiTextModule } from '#kit/display/text/text.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { MissingContentComponent } from '#shared/results/missing-content.component';
import { BankDatePipe } from '#shared/wording/wording.pipes';

import { DeviceRowComponent } from '../device-row.component';
import { SecurityAndPrivacyFacade } from '../security-and-privacy.facade';

/** The devices that get the customer's notices, and which of them is the primary one. */
@Component({
  selector: 'app-registered-devices',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [BankDatePipe, DeviceRowComponent, MissingContentComponent, PageComponent, QuiTextModule, TranslatePipe],
  templateUrl: './registered-devices.component.html',
})
export class RegisteredDevicesViewComponent {
  private readonly facade = inject(SecurityAndPrivacyFacade);

  protected readonly devices = pageLoad(() => this.facade.loadDeviceList());
  protected readonly isEditing = signal(false);
  protected readonly selected = signal<DeviceRest | undefined>(undefined);
  /**
   * Reads the selection when the action runs, not when it is created. By the time next clears it,
   * the token has already been handed over.
   */
  protected readonly makePrimary = pageAction(() => this.facade.doMakePrimary(this.selected()?.token ?? ''), {
    next: () => {
      this.toggleEditing();
      this.devices.refresh();
    },
  });

  /**
   * Skips the parts that are missing, so no double spaces appear: "Phone", undefined and "14" give
   * "Phone 14". With all three missing the name is empty.
   */
  protected nameOf({ shortName, deviceType, deviceVersion }: DeviceRest): string {
    return [shortName, deviceType, deviceVersion].filter(Boolean).join(' ');
  }

  /**
   * Flips the mode, so the success handler above relies on editing being on when it runs. The
   * selection is dropped both ways.
   */
  protected toggleEditing(): void {
    this.isEditing.update((isEditing) => !isEditing);
    this.selected.set(undefined);
  }
}
