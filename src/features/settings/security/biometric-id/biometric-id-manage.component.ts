/*
 * Holds the state of the list of phones with biometric login: the loaded devices, whether the list
 * is being edited, and the device picked for removal. Removing a device sends the flow to its
 * success step with the id of that device. Registering this phone sends a plain Next instead,
 * which the flow answers by opening the result of the activation flow.
 */
import { NgTemplateOutlet } from '@angular/common';
import { ChangeDetectionStrategy, Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

import { RegisteredBiometricDevice } from '#api/records/settings/devices';
import { ActiveFlow } from '#core/flows/active-flow';
import { FlowEvents } from '#core/flows/flow-events';
import { QuiButtonModule } from '#kit/display/button/button.component';
import { QuiTextModule } from '#kit/display/text/text.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';
import { pageLoad } from '#shared/page/page-load';
import { QuestionComponent } from '#shared/results/question.component';
import { BankDatePipe } from '#shared/wording/wording.pipes';

import { FingerprintFacade } from '../../fingerprint.facade';
import { privateManageBiometricId } from '../../settings.flow-names';
import { DeviceRowComponent } from '../device-row.component';
import { BiometricRegistrationComponent } from './biometric-registration.component';

/** The phones with biometric login: turns it on for this one, or off for any of them. */
@Component({
  selector: 'app-biometric-id-manage-fingerprint',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [
    BankDatePipe,
    BiometricRegistrationComponent,
    DeviceRowComponent,
    NgTemplateOutlet,
    PageComponent,
    QuestionComponent,
    QuiButtonModule,
    QuiTextModule,
    TranslatePipe,
  ],
  templateUrl: './biometric-id-manage.component.html',
})
export class BiometricIdManageFingerprintComponent {
  private readonly activeFlow = inject(ActiveFlow);
  private readonly facade = inject(FingerprintFacade);

  /**
   * Takes a function and not a finished request, so the page can decide when to load.
   */
  protected readonly devices = pageLoad(() => this.facade.loadMainData());
  protected readonly isEditModeActive = signal(false);
  /**
   * Belongs to edit mode: switching that mode on or off empties it.
   */
  protected readonly selectedDevice = signal<RegisteredBiometricDevice | undefined>(undefined);
  /**
   * The device to remove comes in as an argument, but the event on success takes its id from the
   * selection, so both must be the same device. The selection also has to last until the answer is
   * there: the success page takes a missing id for an activation.
   */
  protected readonly remove = pageAction(
    (device: RegisteredBiometricDevice) => this.facade.startUnregisterDevice(device),
    {
      next: () => ({
        name: privateManageBiometricId.steps.successDeactivation,
        data: { deviceId: this.selectedDevice()?.id },
      }),
    },
  );

  /**
   * Clears the selection in both directions, so a device picked in an earlier round cannot still
   * be selected when editing starts again.
   */
  protected toggleEditing(): void {
    this.isEditModeActive.update((isEditing) => !isEditing);
    this.selectedDevice.set(undefined);
  }

  /**
   * Runs after this phone has been registered from the list. The event carries no device id, since
   * the result page uses an id to recognise a removal.
   */
  protected finish(): void {
    this.activeFlow.sendEvent({ name: FlowEvents.Next });
  }
}
