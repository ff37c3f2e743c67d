/*
 * Takes the PIN twice and sends the cash request with it. The amount and account aren't shown
 * here, as the facade already holds them from the first page. After a success the flow resets the
 * facade and returns to that page, which looks up the waiting request.
 */
import { ChangeDetectionStrategy, Component, inject } from '@angular/core';

import { FlowEvents } from '#core/flows/flow-events';
import { QuiPasswordFieldModule } from '#kit/forms/password-field/password-field.component';
import { PageComponent } from '#shared/page/page.component';
import { pageAction } from '#shared/page/page-action';

import { PinPairFormModel } from '../../pin-pair-form.model';
import { EmergencyCashFacade } from '../emergency-cash.facade';

/** The PIN that the ATM will ask for. */
@Component({
  selector: 'app-enter-pin-view',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [PageComponent, QuiPasswordFieldModule],
  template: `
    <app-page
      canCancel
      heading="private.emergencyCash.enterPin"
      lead="private.emergencyCash.enterPinNote"
      nextText="private.emergencyCash.request"
      [form]="form"
      (next)="request.run()"
    >
      <qui-password-field
        class="qui-form-field--password--display-none"
        inputMode="numeric"
        autocomplete="off"
        [model]="form.pin"
      />
      <qui-password-field
        class="qui-form-field--password--display-none"
        inputMode="numeric"
        autocomplete="off"
        [model]="form.reenterPin"
      />
    </app-page>
  `,
})
export class EnterPinViewComponent {
  private readonly facade = inject(EmergencyCashFacade);

  /**
   * Holds both entries and the text for when they differ. The page gets the whole form, each field
   * its own model.
   */
  protected readonly form = new PinPairFormModel({
    label: 'private.emergencyCash.inputs.pin',
    reenterLabel: 'private.emergencyCash.inputs.reenterPin',
    placeholder: 'private.emergencyCash.inputs.fourthDigits',
    mismatch: 'private.emergencyCash.pinNotMatch',
  });
  /**
   * The PIN is read inside the function, so it is the one entered when the customer confirms and
   * not the value from when the page was created.
   */
  protected readonly request = pageAction(() => this.facade.createNewEmergencyCash(this.form.pin.value), {
    next: FlowEvents.Success,
  });
}
